import { type PropsWithChildren, useState } from 'react';
import { ModalContext, type ModalControllerType, type OptInModalProps } from './useModal';

export function ModalProvider({ children }: PropsWithChildren) {
  const [modal, setModal] = useState<{ modalType: ModalControllerType; modalProps: OptInModalProps }>();
  return (
    <ModalContext
      value={{
        ...modal,
        openModal: (modalType, modalProps) => setModal({ modalType, modalProps }),
        closeModal: () => setModal(undefined),
      }}
    >
      {children}
    </ModalContext>
  );
}
