import { ChevronLeft, type LucideIcon } from 'lucide-react-native';
import { useEffect, useEffectEvent } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useScrollHeaderExpander } from '@/ui/controls/ScrollHeaderExpanderContext';
import { Icon } from '@/ui/foundation/icons/Icon';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { TAILS } from '../feed/measures';

type Props = { label: string; icon: LucideIcon; size: number; onPress: () => void };

/** A bare icon over a header's picture, in a row 30 high. */
export const HeaderIconButton = ({ label, icon, size, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    className="-my-[7px] size-11 items-center justify-center active:opacity-80"
    onPress={() => {
      haptic('light');
      onPress();
    }}
  >
    <Icon as={icon} size={size} strokeWidth={2} />
  </Pressable>
);

export function HeaderBackButton() {
  const { back } = useSafeRouter();
  return <HeaderIconButton label="Back" icon={ChevronLeft} size={28} onPress={back} />;
}

/** The title over a header's picture. */
export const HeaderTitle = ({ size, children }: { size: number; children: string }) => (
  <Text
    role="heading"
    numberOfLines={1}
    allowFontScaling={false}
    className="font-display-medium ios:text-shadow-lg"
    style={[styles.title, { fontSize: size, lineHeight: size }]}
  >
    {children}
  </Text>
);

/** Where a picture header's controls start. Without a status bar they would touch the window's edge. */
export const useHeaderTop = () => Math.max(useSafeAreaInsets().top, 12);

/** The props with which a list moves the header above it. */
export function useScrollUnderHeader() {
  const { onScroll } = useScrollHeaderExpander();

  // A new list sends no scroll event, and the header would stay collapsed.
  const expandHeader = useEffectEvent(() => onScroll(0));
  useEffect(() => expandHeader(), []);

  return {
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => onScroll(nativeEvent.contentOffset.y),
  };
}

const styles = StyleSheet.create({
  title: { textAlign: 'center', paddingVertical: TAILS, marginVertical: -TAILS },
});
