import { OverviewStatusBanner } from '@/features/org-look/OverviewStatusBanner';
import type { DoorSales } from '@/features/org-look/scannerOf';

interface Props {
  needsPayments: boolean;
  isDraft: boolean;
  isInProgress: boolean;
  groupId: string;
  onGoLive: () => void;
  eventState: DoorSales;
}

/** The one thing that the event needs next. */
export function StatusBanner({ needsPayments, isDraft, isInProgress, groupId, onGoLive, eventState }: Props) {
  if (needsPayments)
    return <OverviewStatusBanner.FinanceWarning groupId={groupId} text="Tap here to enable ticket sales." />;
  if (isDraft) return <OverviewStatusBanner.GoLive onPress={onGoLive} />;
  return isInProgress ? <OverviewStatusBanner.InProgress eventState={eventState} /> : null;
}
