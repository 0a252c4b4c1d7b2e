import { CreditCard } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PillButton } from '@/ui/controls/small-buttons/PillButton';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { ListEmptyPlaceholderCustom } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

/** The page has neither a header nor a swipe back, so whatever stands in place of the sale brings its own way out. */
export const WithClose = ({ onClose, children }: PropsWithChildren<{ onClose: () => void }>) => (
  <VEXOSafeArea style={styles.page}>
    {children}
    <PillButton.Outline onPress={onClose}>Close</PillButton.Outline>
  </VEXOSafeArea>
);

type LoadingProps = { loadingText?: string; backgroundStyle: StyleProp<ViewStyle> };

export const TapToPayLoadingIndicator = ({ loadingText, backgroundStyle }: LoadingProps) => (
  <View style={styles.middle}>
    <View style={[styles.card, backgroundStyle]}>
      <ActivityIndicator color={Colors.white} />
      {!!loadingText && <Paragraph variants={['large', 'center']}>{loadingText}</Paragraph>}
    </View>
  </View>
);

export const SwitchedOff = ({ message }: { message: string }) => (
  <ListEmptyPlaceholderCustom
    visual={<CreditCard size={50} strokeWidth={1.25} color={Colors.white} />}
    title="In-Person Payments Unavailable"
    subtitle={message}
    style={styles.middle}
  />
);

const styles = StyleSheet.create({
  page: { flex: 1, marginHorizontal: Spacing.XL, marginBottom: Spacing['5XL'] },
  middle: { flex: 1, justifyContent: 'center' },
  card: { gap: Spacing.XL, paddingVertical: Spacing['5XL'], borderRadius: BorderRadius.L, borderCurve: 'continuous' },
});
