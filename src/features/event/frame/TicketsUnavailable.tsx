import { EventPageButton } from '@/features/event-look/EventPageButton';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { EventPageFooterButtonsWrapper } from '@/features/event-look/EventPageFooterButtonsWrapper';

/** Stands in for the page's main button: without an answer of the server it would have nothing to say. */
export function TicketsUnavailable({ what = 'the tickets', onRetry }: { what?: string; onRetry: () => void }) {
  const { palette } = useEventPageContext();
  return (
    <EventPageFooterButtonsWrapper palette={palette}>
      <EventPageButton onPress={onRetry}>Couldn't load {what}. Try again</EventPageButton>
    </EventPageFooterButtonsWrapper>
  );
}
