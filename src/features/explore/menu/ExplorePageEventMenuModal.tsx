import { Flag, type LucideIcon, MessageCircleHeart } from 'lucide-react-native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { settings } from '@/platform/device/settings';
import { compose } from '@/platform/other-apps/composer';
import { saidOnce } from '@/services/api/saidOnce';
import { queryClient, type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { lacksExplanation, type Report, ReportForm } from './ReportForm';

interface Props {
  eventId: string;
  isOpen: boolean;
  onClose: () => void;
}

export function ExplorePageEventMenuModal({ eventId, ...sheet }: Props) {
  const { showToast, showFailure } = useToast();
  const { height } = useDimensions();
  /** Present once "Report" has been chosen. */
  const [report, setReport] = useState<Report>();

  // The sheet is gone when the answer comes, so the hook takes the callbacks, and not the call.
  const { mutate: reportEvent } = useReportEvent({
    onSuccess: () => showToast({ title: 'Event Reported', type: 'success' }),
    onError: (error) => showFailure(error, 'Error Reporting Event'),
  });

  async function sendFeedback() {
    const isOpened = await compose(`mailto:${settings.supportEmail}?subject=Vexo%20Feedback`).catch(() => false);
    if (!isOpened) showToast({ title: 'Error: Cannot send email', type: 'error' });
  }

  return (
    <Modal
      {...sheet}
      header="Send Event Feedback"
      // On a small phone a share of the screen is too little for the rows.
      snapPoints={[report ? Math.max(height / 2, 470) : Math.max(height / 4, 180)]}
      dismissOnTapOutside
      enablePanDownToClose
      onDoneText={report ? 'Submit' : 'Done'}
      onDoneDisabled={!!report && lacksExplanation(report)}
      onDone={() => report && reportEvent({ eventId, ...report })}
    >
      {report ? (
        <ReportForm report={report} onChange={setReport} />
      ) : (
        <>
          <Entry icon={Flag} title="Report" onPress={() => setReport(getUnsentReport(eventId) ?? { reason: 'spam' })} />
          <Entry icon={MessageCircleHeart} title="Send Feedback" onPress={() => void sendFeedback()} />
        </>
      )}
    </Modal>
  );
}

const Entry = ({ icon: Icon, title, onPress }: { icon: LucideIcon; title: string; onPress: () => void }) => (
  <PressableScaled onPress={onPress} animatedViewProps={{ style: styles.entry }}>
    <Icon size={24} color={Colors.white} />
    <Paragraph variants="small">{title}</Paragraph>
  </PressableScaled>
);

const useReportEvent = (options?: Parameters<typeof trpc.events.reportEvent.mutationOptions>[0]) =>
  useWrite(saidOnce(trpc.events.reportEvent.mutationOptions(options)), { changes: 'nothing' });

/** What was written about this event, if it did not get through: the sheet had gone by then. */
function getUnsentReport(eventId: string) {
  const { status, variables } =
    queryClient.getMutationCache().findAll({ mutationKey: trpc.events.reportEvent.mutationKey() }).at(-1)?.state ?? {};
  const report = variables as RouterInputs['events']['reportEvent'] | undefined;
  return status === 'error' && report?.eventId === eventId && report.explanation ? report : undefined;
}

const styles = StyleSheet.create({
  entry: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: Spacing.L },
});
