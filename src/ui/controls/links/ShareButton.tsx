import { useFocusEffect } from 'expo-router';
import { Share } from 'lucide-react-native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { onScreenshot } from '@/platform/device/screenshots';
import { type MixpanelEvent, useMixpanel } from '@/services/telemetry/useMixpanel';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';
import { onTouchDown } from '@/ui/foundation/press/onTouchDown';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Colors } from '@/ui/foundation/tokens/colors';
import { IconSizing } from '@/ui/foundation/tokens/measures';
import { Shadows } from '@/ui/foundation/tokens/shadows';
import { shareOrCopy } from './shareOrCopy';

interface Props {
  url?: string;
  /** Runs in place of sharing `url`. */
  onPress?: () => void;
  /** Runs after `url` has been shared. */
  onShareCallback?: () => void;
  shareMixpanelParams?: MixpanelEvent;
  /** Lets a screenshot of the button's screen share as well. */
  triggerOnScreenshot?: boolean;
  /** Stops touches only: screenshots still share. */
  disabled?: boolean;
  size?: number;
  iconColor?: string;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

export function ShareButton({
  url,
  onPress,
  onShareCallback,
  shareMixpanelParams,
  triggerOnScreenshot = true,
  disabled,
  size = IconSizing.L,
  iconColor = Colors.white,
  backgroundColor,
  style,
}: Props) {
  const { trackEvent } = useMixpanel();
  const { showToast } = useToast();

  const shareUrl = async () => {
    if (!url) return;
    try {
      const { action } = await shareOrCopy({ url }, showToast);
      if (action === 'sharedAction') onShareCallback?.();
    } catch {
      showToast({ type: 'error', title: 'There was an issue sharing' });
    }
  };
  const act = onPress ?? shareUrl;
  const touch = () => {
    haptic('light');
    if (shareMixpanelParams) void trackEvent(shareMixpanelParams);
    void act();
  };

  // Screens below this one stay mounted, and the screenshot doesn't show them.
  useFocusEffect(() => (triggerOnScreenshot ? onScreenshot(() => void act()) : undefined));

  return (
    <Pressable role="button" aria-label="Share" style={style} {...onTouchDown(touch, { disabled })}>
      <View
        style={[styles.box, { width: size, height: size }, !!backgroundColor && { backgroundColor, ...Shadows.dark }]}
      >
        <Share width={size} height={size} color={iconColor} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
