import { CircleAlert, Info, type LucideIcon } from 'lucide-react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { captureException } from '@/services/telemetry/sentry';
import { openOutsideLink } from '@/shell/sharing/openLinks';
import { VexoVerified } from '@/ui/foundation/icons/VexoVerified';
import { HeaderSkeleton, LegacySkeleton } from '@/ui/foundation/media/skeletons';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { NOTIFICATION_IMAGE_AND_ICON_SIZE as SIZE } from '../NotificationProvider';

/** The frame of one row; its members are what a row is made of. */
export function Notification({ children }: PropsWithChildren) {
  return <View style={styles.row}>{children}</View>;
}

const NotificationSkeleton = () => (
  <Notification>
    <LegacySkeleton width={SIZE} height={SIZE} borderRadius={BorderRadius.MAX} />
    <View style={styles.text}>
      <HeaderSkeleton />
    </View>
    <LegacySkeleton width={SIZE} height={SIZE} borderRadius={BorderRadius.S} />
  </Notification>
);

type ImageProps = { uri: string; label: string; onPress: () => void; rounded?: boolean };

const NotificationImage = ({ uri, label, onPress, rounded = false }: ImageProps) => (
  <Pressable role="button" aria-label={label} onPress={onPress}>
    <VexoImage source={{ uri }} style={[styles.box, { borderRadius: rounded ? BorderRadius.MAX : BorderRadius.S }]} />
  </Pressable>
);

const NotificationCircleImage = (image: Omit<ImageProps, 'rounded'>) => <NotificationImage {...image} rounded />;

function GlowingIcon({ Icon, color }: { Icon: LucideIcon; color: string }) {
  const glow = `0 0 ${Spacing.XS}px ${toRGBA(color, 0.8)}`;
  return (
    <View style={styles.box}>
      <View style={[styles.glow, { boxShadow: `${glow}, inset ${glow}` }]} />
      <Icon size={SIZE} strokeWidth={1.25} color={color} />
    </View>
  );
}

const NotificationWarning = () => <GlowingIcon Icon={CircleAlert} color={Colors.primary} />;
const NotificationInfo = () => <GlowingIcon Icon={Info} color={Colors.white} />;

/** A button around the text would hide its links from screen readers, so they don't get the button. */
const NotificationText = ({ children, onPress }: PropsWithChildren<{ onPress?: () => void }>) => (
  <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.text}>
    <Paragraph variants="small">{children}</Paragraph>
  </Pressable>
);

type LinkProps = { children: string; icon?: ReactElement };

/** A link with an icon brings the blank that follows it. */
const NotificationLink = ({ children, icon, onPress }: LinkProps & { onPress: () => void }) => (
  <>
    <Paragraph role="link" variants={['small', 'semibold']} onPress={onPress}>
      {children} {icon}
    </Paragraph>
    {icon && ' '}
  </>
);

function NotificationExternalLink({ href, ...link }: LinkProps & { href: string }) {
  const { showToast } = useToast();
  const open = () =>
    openOutsideLink(href).catch((error) => {
      captureException(error);
      showToast({ title: 'Unable to open link.', type: 'error' });
    });
  return <NotificationLink {...link} onPress={open} />;
}

function NotificationInternalLink({ url, ...link }: LinkProps & { url: string }) {
  const { push } = useSafeRouter();
  return <NotificationLink {...link} onPress={() => push(url)} />;
}

const NotificationButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <LegacyButton onPress={onPress} style={styles.button} textStyle={styles.buttonText}>
    {text}
  </LegacyButton>
);

Notification.Skeleton = NotificationSkeleton;
Notification.Image = NotificationImage;
Notification.CircleImage = NotificationCircleImage;
Notification.Warning = NotificationWarning;
Notification.Info = NotificationInfo;
Notification.Text = NotificationText;
Notification.Link = NotificationLink;
Notification.ExternalLink = NotificationExternalLink;
Notification.InternalLink = NotificationInternalLink;
Notification.Button = NotificationButton;
Notification.UserVerified = (
  <View>
    <VexoVerified width={10} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.L },
  text: { flex: 1 },
  box: { width: SIZE, height: SIZE },
  button: { borderRadius: 10 },
  buttonText: { fontSize: 15 },
  glow: { position: 'absolute', inset: 3, borderRadius: BorderRadius.MAX },
});
