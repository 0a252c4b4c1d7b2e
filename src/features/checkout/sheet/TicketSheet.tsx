import type { PropsWithChildren } from 'react';
import { EventPageContextProvider, useEventPageContext } from '@/features/event-look/EventPageContext';
import { Modal } from '@/ui/foundation/overlays/Modal';

interface Props {
  isOpen: boolean;
  canPullDown: boolean;
  onClose: () => void;
  groupId: string;
  groupName: string;
}

/** Covers the event page. It is drawn outside of it, so the page's look is put on again. */
export function TicketSheet({ isOpen, canPullDown, onClose, children, ...group }: PropsWithChildren<Props>) {
  const { palette, eventId } = useEventPageContext();
  return (
    <Modal
      isOpen={isOpen}
      onClose={onClose}
      snapPoints={['100%']}
      enablePanDownToClose={canPullDown}
      hideHeader
      closeButtonHidden
      noPadding
      noContainerBlur
      backgroundStyle={{ backgroundColor: palette.backgroundLight }}
    >
      <EventPageContextProvider palette={palette} eventId={eventId} {...group}>
        {children}
      </EventPageContextProvider>
    </Modal>
  );
}
