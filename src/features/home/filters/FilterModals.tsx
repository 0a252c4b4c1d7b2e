import { loadedWhenOpened } from '@/ui/foundation/loading/loadedWhenOpened';
import { useBrowserBack } from '@/ui/foundation/overlays/useBrowserBack';
import { useHomeTabModalsContext } from './HomeTabModalsContext';

// The stack loads with the app, so the sheets, and the calendar in them, come only when one is first opened.
const OpenFilterSheet = loadedWhenOpened(async () => (await import('./sheets/OpenFilterSheet')).OpenFilterSheet);

export function FilterModals() {
  const { modalType, closeModal } = useHomeTabModalsContext();
  useBrowserBack(closeModal);
  return modalType ? <OpenFilterSheet kind={modalType} onClose={closeModal} /> : null;
}
