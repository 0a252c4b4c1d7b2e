import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import type { OptInLocation } from './useAccountGroupOptIns';

export enum ModalControllerType {
  OPT_IN_MODAL = 'OPT_IN_MODAL',
}

/** Whom the person follows now, and on which screen that began. */
export type OptInModalProps = { entityDisplayName: string; groupId: string; location: OptInLocation };

type AppModal = {
  modalType?: ModalControllerType;
  modalProps?: OptInModalProps;
  openModal: (type: ModalControllerType, props: OptInModalProps) => void;
  closeModal: () => void;
};

const ModalContext = createContext<AppModal | null>(null);

/** The one modal that may stand over every screen. */
export function useModal() {
  const modal = useContext(ModalContext);
  if (!modal) throw new Error('useModal must be used within an ModalProvider');
  return modal;
}

export function ModalProvider({ children }: PropsWithChildren) {
  const [modal, setModal] = useState<{ modalType: ModalControllerType; modalProps: OptInModalProps }>();
  const [operations] = useState({
    openModal: (modalType: ModalControllerType, modalProps: OptInModalProps) => setModal({ modalType, modalProps }),
    closeModal: () => setModal(undefined),
  });
  return <ModalContext value={{ ...modal, ...operations }}>{children}</ModalContext>;
}
