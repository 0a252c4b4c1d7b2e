import { CircleQuestionMark } from 'lucide-react-native';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { SlideInRight, SlideOutRight } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { KeyboardAvoidingView } from '@/platform/input/keyboard';
import { isRefusal } from '@/services/api/errors';
import { type RouterOutputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useSession } from '@/services/session/SessionContext';
import { type MixpanelEvent, useMixpanel } from '@/services/telemetry/useMixpanel';
import { ConfirmationCodeBody } from '@/ui/foundation/forms/ConfirmationCode';
import { Icon } from '@/ui/foundation/icons/Icon';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { Row } from '@/ui/foundation/layout/stacks';
import { FocusScope } from '@/ui/foundation/overlays/FocusScope';
import { useReaderEntry } from '@/ui/foundation/overlays/readerLayers';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Button } from '@/ui/foundation/press/Button';
import { haptic } from '@/ui/foundation/press/haptics';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { LogoAndClose } from './LogoAndClose';

type Props = {
  onBack: () => void;
  onLoginTicketScannerSuccess?: () => void;
  mixpanelEventParams?: { onSuccess: MixpanelEvent; onFailure: MixpanelEvent };
};

/** Signs in door staff, who have no account but the code of their event. */
export function AuthTakeoverTicketScanner({ onBack, onLoginTicketScannerSuccess, mixpanelEventParams }: Props) {
  const { setAuth } = useSession();
  const { showToast, showFailure } = useToast();
  const { trackEvent } = useMixpanel();
  const router = useSafeRouter();
  const [hasArrived, setHasArrived] = useState(false);

  const { mutate, isPending, error, variables } = useLoginWithTicketScannerPin({
    onError(error) {
      haptic('error');
      if (mixpanelEventParams) trackEvent(mixpanelEventParams.onFailure);
      if (!isRefusal(error)) return showFailure(error);
      showToast({
        type: 'error',
        title: error.message,
        subtitle: 'Please make sure you are entering the correct code',
      });
    },
  });

  const enter = ({ id: pinId, token, pin, groupId, eventId }: RouterOutputs['ticketScanner']['login']) => {
    haptic('success');
    if (mixpanelEventParams) trackEvent(mixpanelEventParams.onSuccess);
    setAuth({ type: 'pin', pinId, token, pin, eventId, groupId });
    // Door staff have nothing but their event, so no screen stays below it.
    if (router.canDismiss()) router.dismissAll();
    router.replace({ pathname: '/groups/[groupId]/event/[eventId]', params: { groupId, eventId } });
    onLoginTicketScannerSuccess?.();
  };
  // TanStack Query drops an `onSuccess` that is given with the call when this page has been closed meanwhile.
  const logIn = (pincode: string) => mutate({ pincode }, { onSuccess: enter });

  // Without a refusal of the server, the code itself may be right.
  const mayTryAgain = !!error && !isRefusal(error);

  return (
    <Animated.View
      role="dialog"
      aria-modal
      aria-label="Ticket scanner"
      ref={useReaderEntry()}
      onAccessibilityEscape={onBack}
      entering={SlideInRight.withCallback(() => {
        'worklet';
        scheduleOnRN(setHasArrived, true);
      })}
      exiting={SlideOutRight}
      style={styles.layer}
    >
      <FocusScope onLeave={onBack} />
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <VEXOSafeArea style={styles.page}>
          <LogoAndClose iconSize={22} onClose={onBack} />
          <View style={styles.middle}>
            <Text variant="h3" className="text-white">
              Enter your code
            </Text>
            <Text variant="muted" className="text-center">
              This unlocks ticket scanning for your event.
            </Text>
            <View style={styles.code}>
              {/* A field takes the keyboard only when it is new, and only once it is in sight. */}
              <ConfirmationCodeBody
                key={String(hasArrived)}
                onConfirm={logIn}
                autoConfirm
                autoFocus={hasArrived}
                keyboardType="default"
                loading={isPending}
                isErrored={isRefusal(error)}
              />
            </View>
            <View style={styles.progress}>
              {isPending && <ActivityIndicator color={Colors.white} />}
              {mayTryAgain && (
                <Button variant="secondary" onPress={() => logIn(variables.pincode)}>
                  Try again
                </Button>
              )}
            </View>
          </View>
          <Row gap={1.5} justify="center">
            <Icon as={CircleQuestionMark} size={16} className="text-muted-foreground" />
            <Text variant="xsmall" className="shrink text-muted-foreground">
              Don't have a code? Ask the organizer.
            </Text>
          </Row>
        </VEXOSafeArea>
      </KeyboardAvoidingView>
    </Animated.View>
  );
}

type LoginOptions = Parameters<typeof trpc.ticketScanner.login.mutationOptions>[0];

const useLoginWithTicketScannerPin = (options?: LoginOptions) =>
  useWrite(trpc.ticketScanner.login.mutationOptions(options), {
    changes: 'nothing',
  });

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.M,
    backgroundColor: Colors.black,
  },
  page: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.S },
  code: { width: '100%', maxWidth: 320, marginTop: Spacing.M },
  progress: { height: 44, marginTop: Spacing.M, justifyContent: 'center' },
});
