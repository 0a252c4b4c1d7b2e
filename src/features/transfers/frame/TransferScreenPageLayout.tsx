import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';
import { ProgressBar } from '@/ui/controls/progress/ProgressBar';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { TicketTransferHeader } from './TicketTransferHeader';

type TransferTitleConfig = { header: string; subHeader: string };

interface TransferButtonConfig {
  text: string;
  onPress: () => void;
  isDisabled: boolean;
  loading: boolean;
  allowBack?: boolean;
  /** What loads is only looked up, so people may leave it. */
  allowBackWhileLoading?: boolean;
  mixpanelConfig: { page: [name: string, properties: PageProperties]; action: ActionProperties };
}

type Props = ComponentProps<typeof ProgressBar> & {
  title?: TransferTitleConfig | ReactElement;
  Body: ReactNode;
  buttonConfig: TransferButtonConfig | ReactElement;
};

const isTitleConfig = (title: Props['title']): title is TransferTitleConfig => !!title && 'header' in title;
const isButtonConfig = (buttons: Props['buttonConfig']): buttons is TransferButtonConfig => 'mixpanelConfig' in buttons;

/** The frame of the screens on which tickets are sent and followed. */
export const TransferScreenPageLayout = ({ title, Body, buttonConfig, ...progress }: Props) => (
  <VEXOSafeArea style={styles.page}>
    <ProgressBar {...progress} />
    <View style={styles.column}>
      <View style={styles.title}>{isTitleConfig(title) ? <Title {...title} /> : title}</View>
      <View style={styles.body}>{Body}</View>
      <View style={styles.buttons}>
        {isButtonConfig(buttonConfig) ? <Buttons {...buttonConfig} /> : buttonConfig}
        <DoubleTapGuard />
      </View>
    </View>
  </VEXOSafeArea>
);

const Title = ({ header, subHeader }: TransferTitleConfig) => (
  <>
    <TicketTransferHeader title={header} color={Colors.primary} />
    <Paragraph variants={['center', 'small', 'grey']} allowFontScaling={false} allowOrphanWords={false}>
      {subHeader}
    </Paragraph>
  </>
);

function Buttons({
  text,
  onPress,
  isDisabled,
  loading,
  allowBack = true,
  allowBackWhileLoading = false,
  mixpanelConfig: { page, action },
}: TransferButtonConfig) {
  const { trackEvent } = useTrackTicketTransferMixpanelEvent(...page);
  const { safeGoBack } = useSafeGoBack();
  const proceed = () => {
    trackEvent('Continue', action);
    onPress();
  };
  const goBack = () => {
    trackEvent('Back', action);
    safeGoBack();
  };
  return (
    <>
      <LegacyButton
        variant={isDisabled ? 'disabled' : undefined}
        disabled={isDisabled}
        loading={loading}
        onPress={proceed}
      >
        {text}
      </LegacyButton>
      {allowBack ? (
        <Pressable role="button" disabled={loading && !allowBackWhileLoading} onPress={goBack} style={styles.back}>
          <Paragraph variants={['xs', 'center', 'grey']}>Back</Paragraph>
        </Pressable>
      ) : (
        <View style={styles.back} />
      )}
    </>
  );
}

/** `eventStartUtc` in milliseconds since the epoch. */
type PageProperties = { orderId: string; numTicketsTotal: number; eventStartUtc?: number };
type ActionProperties = { numTicketsSelected: number; recipient?: string; recipientNeedsInvite?: boolean };

function useTrackTicketTransferMixpanelEvent(pageName: string, page: PageProperties) {
  const mixpanel = useMixpanel();
  return {
    trackEvent: (actionName: 'Continue' | 'Back', action: ActionProperties) =>
      void mixpanel.trackEvent({
        eventName: `Mobile-  ${pageName} ${actionName}-  Ticket Transfer`,
        mixpanelEventParams: {
          ...page,
          ...action,
          eventStartUtc: page.eventStartUtc ? new Date(page.eventStartUtc) : undefined,
        },
      }),
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: GlobalColors.background },
  column: { flex: 1, gap: Spacing.XL, padding: Spacing.M, paddingTop: Spacing['3XL'] },
  title: { flex: 3, justifyContent: 'flex-end', gap: Spacing.XL },
  body: { flex: 7, gap: Spacing.XL },
  buttons: { gap: Spacing.S },
  back: { minHeight: 44, justifyContent: 'center' },
});
