import { loadedWhenOpened } from '@/ui/foundation/overlays/loadedWhenOpened';
import { useHomeTabModalsContext } from './HomeTabModalsContext';

// The stack loads with the app, so the sheets, and the calendar in them, come only when one is first opened.
const OpenFilterSheet = loadedWhenOpened(async () => (await import('./sheets/OpenFilterSheet')).OpenFilterSheet);

export function FilterModals() {
  const { modalType, closeModal } = useHomeTabModalsContext();
  return modalType ? <OpenFilterSheet kind={modalType} onClose={closeModal} /> : null;
}
