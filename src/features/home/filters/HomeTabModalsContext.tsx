import { createContext, type PropsWithChildren, use, useState } from 'react';

export type FilterModalControllerType = 'EVENT_LOCATION_SELECTOR' | 'PRICE_FILTER' | 'DATE_FILTER';

interface HomeTabModals {
  modalType?: FilterModalControllerType;
  openModal: (kind: FilterModalControllerType) => void;
  closeModal: () => void;
}

const HomeTabModalsContext = createContext<HomeTabModals | undefined>(undefined);

/** Which filter sheet is open. */
export function HomeTabModalsProvider({ children }: PropsWithChildren) {
  const [modalType, openModal] = useState<FilterModalControllerType>();
  const closeModal = () => openModal(undefined);
  return <HomeTabModalsContext value={{ modalType, openModal, closeModal }}>{children}</HomeTabModalsContext>;
}

export function useHomeTabModalsContext() {
  const modals = use(HomeTabModalsContext);
  if (!modals) throw new Error('useHomeTabModalsContext must be used within a HomeTabModalsProvider');
  return modals;
}
