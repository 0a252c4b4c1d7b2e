/*
 * Draws the first step of creating an event, a choice between selling tickets and taking RSVPs.
 * The screen keeps no state: a press reports the choice through onPressOption, and the caller
 * answers by setting isCreatingEvent. That flag disables both options and shows a spinner beneath
 * them until the caller clears it. The session link and the back button appear only when the
 * caller asks for them.
 */
import { type LucideIcon, MailCheck, Tickets } from 'lucide-react-native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { onLeaving } from '@/platform/input/onLeaving';
import type { MixpanelEvent } from '@/services/telemetry/useMixpanel';
import { BackButton } from '@/ui/controls/header/BackButton';
import { ProgressBar } from '@/ui/controls/progress/ProgressBar';
import { VEXOBlurView } from '@/ui/foundation/layout/BlurView';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Header } from '@/ui/foundation/text/Header';
import { Colors } from '@/ui/foundation/tokens/colors';
import { DEFAULT_TAB_BAR_HEIGHT, Spacing } from '@/ui/foundation/tokens/measures';
import { ConfiguredKickoffSessionLink } from './KickoffSessionLink';

interface Props {
  /**
   * True comes from "Sell tickets", false from "RSVP Only".
   */
  onPressOption: (isPaidEvent: boolean) => void;
  /**
   * Guards against a second event: while it is true, neither option can be pressed.
   */
  isCreatingEvent: boolean;
  shouldShowKickoffSessionLink: boolean;
  /**
   * The button lies over the content in a layer of its own, so showing or hiding it moves nothing
   * else.
   */
  hasBackButton: boolean;
}

/**
 * The two entrances overlap. The heading's layer starts to fade in after 500 ms and the options
 * after 900 ms, both counted from mounting, so the heading is seen about 400 ms ahead of the
 * choices. The progress bar stands outside the animated layer and is there from the start, at
 * zero.
 */
export const CreateEventIntro = ({
  onPressOption,
  isCreatingEvent,
  shouldShowKickoffSessionLink,
  hasBackButton,
}: Props) => (
  <View style={styles.fill}>
    <ProgressBar progress={0} emptyBackgroundColor={Colors.systemGray} />
    <VEXOBlurView tint="dark" style={styles.fill}>
      <Animated.View entering={FadeIn.delay(500)} style={styles.overlay}>
        <Header role="heading" variants={['h3', 'center']} allowFontScaling={false}>
          Let's launch your next event
        </Header>
        <Animated.View entering={FadeIn.delay(900)} exiting={onLeaving(FadeOut.delay(500))} style={styles.options}>
          <CreateEventOption
            label="Sell tickets"
            icon={Tickets}
            onPress={() => onPressOption(true)}
            mixPanelEvent={{ eventName: 'Mobile- Sell Tickets - Create Event' }}
            isDisabled={isCreatingEvent}
          />
          <CreateEventOption
            label="RSVP Only"
            icon={MailCheck}
            onPress={() => onPressOption(false)}
            mixPanelEvent={{ eventName: 'Mobile- RSVP Only - Create Event' }}
            isDisabled={isCreatingEvent}
          />
        </Animated.View>
        <View style={styles.below}>
          {shouldShowKickoffSessionLink && <ConfiguredKickoffSessionLink />}
          {isCreatingEvent && <ActivityIndicator size="small" color={Colors.white} />}
        </View>
      </Animated.View>
    </VEXOBlurView>
    {hasBackButton && (
      <View style={styles.back}>
        <BackButton />
      </View>
    )}
  </View>
);

interface OptionProps {
  label: string;
  icon: LucideIcon;
  onPress: () => void;
  /**
   * Handed to the pressable along with onPress, so the option itself sends no event.
   */
  mixPanelEvent: MixpanelEvent;
  isDisabled: boolean;
}

/**
 * The icon is renamed with a capital letter because JSX takes a lower-case tag for a built-in
 * element and not for a variable. Two styles are needed: the outer one gives both options an equal
 * share of the row, and the inner one draws the card on the view that the pressable animates.
 */
const CreateEventOption = ({ label, icon: Illustration, onPress, mixPanelEvent, isDisabled }: OptionProps) => (
  <PressableScaled
    onPress={onPress}
    mixpanelParams={mixPanelEvent}
    disabled={isDisabled}
    style={styles.option}
    animatedViewProps={{ style: styles.card }}
  >
    <Illustration size={75} strokeWidth={0.9} color={Colors.primary} />
    <Header variants={['h4', 'center']} allowFontScaling={false}>
      {label}
    </Header>
  </PressableScaled>
);

/**
 * The overlay pads its top by the tab bar's height plus Spacing.XL and its bottom by the tab bar's
 * height alone, so the centred content sits half of Spacing.XL below the middle.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  overlay: {
    flex: 1,
    justifyContent: 'center',
    gap: Spacing.XXL,
    paddingHorizontal: Spacing.XL,
    paddingTop: DEFAULT_TAB_BAR_HEIGHT + Spacing.XL,
    paddingBottom: DEFAULT_TAB_BAR_HEIGHT,
    backgroundColor: Colors.black,
  },
  options: { flexDirection: 'row', gap: Spacing.L },
  option: { flex: 1 },
  card: {
    alignItems: 'center',
    gap: Spacing.L,
    paddingVertical: Spacing.XXL,
    borderRadius: 10,
    backgroundColor: Colors.backgroundMediumDark,
  },
  // The height is fixed, so that nothing moves when the link or the spinner comes.
  below: { height: 80, gap: Spacing.M },
  back: { position: 'absolute', top: 100, left: 15 },
});
