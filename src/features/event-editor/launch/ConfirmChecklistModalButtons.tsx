/*
 * Offers the final choices for a pending event and reports the one taken. One of three sets of
 * buttons is rendered, depending on whether payments are required and whether this person may
 * enable them. Each set calls the shared choose function, which records the press and then passes
 * the choice to onConfirmEvent. The caller answers through isConfirmingPendingEvent, which the
 * buttons show as loading or disabled.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { Button } from '@/ui/foundation/press/Button';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import type { LaunchStatus } from '../create/pendingEvent';
import type { LaunchChoice } from '../create/useLaunch';

interface Props {
  requiresPaymentsEnabled: boolean;
  mayEnablePayments: boolean;
  onConfirmEvent: (choice: LaunchChoice) => void;
  isConfirmingPendingEvent: boolean;
  launchEventMixpanelParams: object;
}

export function ConfirmChecklistModalButtons(props: Props) {
  const { trackEvent } = useMixpanel();
  // Telemetry goes first, so a press is recorded whatever becomes of the confirmation.
  const choose: Choose = (eventName, choice) => {
    trackEvent({ eventName, mixpanelEventParams: props.launchEventMixpanelParams });
    props.onConfirmEvent(choice);
  };
  // Picks a component and does not call it, so each set keeps its own hooks. If the payment state
  // changes, React mounts another set and the remembered choice of LaunchButtons is gone.
  const Buttons = !props.requiresPaymentsEnabled
    ? LaunchButtons
    : props.mayEnablePayments
      ? EnablePaymentsButtons
      : SaveDraftButton;
  return <Buttons choose={choose} isConfirming={props.isConfirmingPendingEvent} />;
}

type Choose = (eventName: string, choice: LaunchChoice) => void;
type ButtonsProps = { choose: Choose; isConfirming: boolean };

function LaunchButtons({ choose, isConfirming }: ButtonsProps) {
  // Remembers which button was pressed, because isConfirming alone does not say which of the two
  // should spin.
  const [chosen, setChosen] = useState<LaunchStatus>();
  // After a press on Launch, chosen is "live": while confirming, Launch shows loading and Save
  // draft is disabled. Once confirming ends, both can be pressed again, whatever chosen still
  // holds.
  const button = (status: LaunchStatus, eventName: string) => ({
    loading: isConfirming && chosen === status,
    disabled: isConfirming && chosen !== status,
    onPress: () => {
      setChosen(status);
      choose(eventName, { status });
    },
  });
  return (
    <View className="flex-row gap-3">
      <Button
        size="lg"
        variant="secondary"
        className="flex-1"
        {...button('draft', 'Mobile- Save Draft - Create Event Checklist Popup')}
      >
        Save draft
      </Button>
      <Button size="lg" className="flex-1" {...button('live', 'Mobile- Launch Event - Create Event Checklist Popup')}>
        Launch
      </Button>
    </View>
  );
}

/**
 * Shared by the two sets that appear when payments are missing, so saving for later counts as one
 * event in both.
 */
const SAVE_FOR_LATER = 'Mobile- Save Draft And Do Later - Create Event Enable Payouts Pop-up';

/**
 * For people who may not enable payments: a draft is the only outcome open to them.
 */
const SaveDraftButton = ({ choose, isConfirming }: ButtonsProps) => (
  <Button size="lg" loading={isConfirming} onPress={() => choose(SAVE_FOR_LATER, { status: 'draft' })}>
    Save draft
  </Button>
);

/**
 * Both ways save a draft, and neither launches the event. They differ in enablesPayments, which
 * tells the caller that the person wants to go on to the payout setup.
 */
const EnablePaymentsButtons = ({ choose, isConfirming }: ButtonsProps) => (
  <>
    <LegacyButton
      variant="gold"
      loading={isConfirming}
      onPress={() =>
        choose('Mobile- Enable Payouts - Create Event Enable Payouts Pop-up', {
          status: 'draft',
          enablesPayments: true,
        })
      }
    >
      Enable Ticket Sales
    </LegacyButton>
    <Pressable
      role="button"
      disabled={isConfirming}
      onPress={() => choose(SAVE_FOR_LATER, { status: 'draft' })}
      className="min-h-11 justify-center"
    >
      <Text variant="muted" className="text-center underline">
        Or, save as a draft and do this later
      </Text>
    </Pressable>
  </>
);
