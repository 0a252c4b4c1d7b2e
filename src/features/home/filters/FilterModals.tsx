import { useEffect, useState } from 'react';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { useHomeTabModalsContext } from './HomeTabModalsContext';

type Sheets = typeof import('./sheets/OpenFilterSheet');

const loadSheets = (): Promise<Sheets> => import('./sheets/OpenFilterSheet');

/** The stack loads with the app, so the sheets, and the calendar in them, come only when one is first opened. */
export function FilterModals() {
  const { modalType, closeModal } = useHomeTabModalsContext();
  const { showFailure } = useToast();
  const [sheets, setSheets] = useState<Sheets>();

  useEffect(() => {
    if (!modalType || sheets) return;
    loadSheets().then(setSheets, (error) => {
      closeModal();
      showFailure(error);
    });
  }, [modalType, sheets, closeModal, showFailure]);

  return modalType && sheets ? <sheets.OpenFilterSheet kind={modalType} onClose={closeModal} /> : null;
}
