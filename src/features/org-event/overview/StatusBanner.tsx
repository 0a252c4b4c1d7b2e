import { OverviewStatusBanner } from '@/features/org-look/OverviewStatusBanner';

interface Props {
  needsPayments: boolean;
  isDraft: boolean;
  isInProgress: boolean;
  groupId: string;
  onGoLive: () => void;
  eventId: string;
}

/** The one thing that the event needs next. */
export function StatusBanner({ needsPayments, isDraft, isInProgress, groupId, eventId, onGoLive }: Props) {
  if (needsPayments)
    return <OverviewStatusBanner.FinanceWarning groupId={groupId} text="Tap here to enable ticket sales." />;
  if (isDraft) return <OverviewStatusBanner.GoLive onPress={onGoLive} />;
  return isInProgress ? <OverviewStatusBanner.InProgress groupId={groupId} eventId={eventId} /> : null;
}
