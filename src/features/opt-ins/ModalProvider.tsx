import { type PropsWithChildren, useState } from 'react';
import { ModalContext, type ModalControllerType, type OptInModalProps } from './useModal';

export function ModalProvider({ children }: PropsWithChildren) {
  const [modal, setModal] = useState<{ modalType: ModalControllerType; modalProps: OptInModalProps }>();
  const [operations] = useState({
    openModal: (modalType: ModalControllerType, modalProps: OptInModalProps) => setModal({ modalType, modalProps }),
    closeModal: () => setModal(undefined),
  });
  return <ModalContext value={{ ...modal, ...operations }}>{children}</ModalContext>;
}
