import { useEffect, useEffectEvent, useRef } from 'react';

type Options = { isOnCurrentPage: boolean; isModalOpen: boolean; setIsModalOpen: (isOpen: boolean) => void };

/** Closes a page's sheet while another page is shown, and opens it again on the way back. */
export function useReopenModalOnReturnToPage({ isOnCurrentPage, isModalOpen, setIsModalOpen }: Options) {
  const wasOpen = useRef(false);
  const follow = useEffectEvent((isCurrent: boolean) => {
    if (!isCurrent) wasOpen.current = isModalOpen;
    setIsModalOpen(isCurrent && wasOpen.current);
  });
  useEffect(() => follow(isOnCurrentPage), [isOnCurrentPage]);
}
