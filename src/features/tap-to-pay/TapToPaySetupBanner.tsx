import { CircleArrowRight, CircleX } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDeviceSavedDismissal } from '@/features/walkthrough/useDeviceSavedDismissal';
import { VexoLogo } from '@/ui/foundation/icons/marks';
import { LegacyButton, type LegacyButtonProps } from '@/ui/foundation/press/LegacyButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { TapToPayStateForEvent } from './useDoorSalesAccess';

type Props = Pick<TapToPayStateForEvent, 'groupId' | 'renderBanner' | 'onSetupBannerPressed'>;

/** Invites an organizer to set up In-Person Payments, until it is dismissed on this device. */
export function TapToPaySetupBanner({ groupId, renderBanner, onSetupBannerPressed }: Props) {
  const { hasSeen, isLoading, setHasSeen } = useDeviceSavedDismissal(`SATD-event-page-bannerx${groupId}`);
  return (
    <Banner
      show={renderBanner && !isLoading && !hasSeen}
      bodyText="You can now start selling at the door."
      bodyImage={<VexoLogo size={85} color={Colors.black} />}
      confirmButtonText="Begin Setup"
      confirmIcon={<CircleArrowRight size={20} color={Colors.black} />}
      onConfirmPress={onSetupBannerPressed}
      dismissButtonText="Dismiss"
      dismissIcon={<CircleX size={20} color={Colors.black} />}
      onDismiss={setHasSeen}
    />
  );
}

interface BannerProps {
  show: boolean;
  loading?: boolean;
  bodyText: string;
  bodyImage?: ReactNode;
  confirmButtonText: string;
  confirmIcon?: ReactNode;
  onConfirmPress: () => void;
  dismissButtonText: string;
  dismissIcon?: ReactNode;
  onDismiss: () => void;
}

/** A light card that makes an offer, over one button to take it and one to turn it down. */
function Banner({ show, loading, bodyText, bodyImage, ...buttons }: BannerProps) {
  if (!show) return null;
  return (
    <View style={styles.card}>
      <View style={styles.body}>
        <Paragraph variants={['black', 'bold', 'large']} style={styles.text}>
          {bodyText}
        </Paragraph>
        {bodyImage}
      </View>
      <View style={styles.buttons}>
        <BannerButton
          text={buttons.confirmButtonText}
          icon={buttons.confirmIcon}
          loading={loading}
          onPress={buttons.onConfirmPress}
          style={styles.confirm}
        />
        <BannerButton
          text={buttons.dismissButtonText}
          icon={buttons.dismissIcon}
          loading={loading}
          onPress={buttons.onDismiss}
          style={styles.dismiss}
        />
      </View>
    </View>
  );
}

const BannerButton = ({ text, icon, style, ...button }: LegacyButtonProps & { text: string }) => (
  <LegacyButton {...button} pressableStyle={styles.half} style={[styles.button, style]}>
    <Paragraph variants={['black', 'small', 'semibold']}>{text}</Paragraph>
    {icon}
  </LegacyButton>
);

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: 15,
    backgroundColor: Colors.greyLight,
    boxShadow: `0 2px 8px ${toRGBA(Colors.black, 0.25)}`,
  },
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.L,
    paddingHorizontal: Spacing.XL,
    paddingVertical: Spacing.M,
  },
  text: { flex: 1 },
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: Colors.black },
  // The button takes touches above itself, because the card cuts off all below.
  half: { flex: 1, paddingTop: 4, marginTop: -4 },
  button: { height: 40, paddingVertical: 0, paddingHorizontal: 0, borderWidth: 0, borderRadius: 0 },
  confirm: { backgroundColor: Colors.greyLight, borderRightWidth: 1, borderRightColor: Colors.black },
  dismiss: { backgroundColor: Colors.greyMediumLight },
});
