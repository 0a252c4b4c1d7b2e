import { OptinModal } from './prompt/OptinModal';
import { ModalControllerType, useModal } from './useModal';

/** Draws the app's open modal. */
export function ModalController() {
  const { modalType, modalProps, closeModal } = useModal();
  if (modalType !== ModalControllerType.OPT_IN_MODAL || !modalProps) return null;
  return <OptinModal {...modalProps} onClose={closeModal} />;
}
