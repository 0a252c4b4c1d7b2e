import { StyleSheet } from 'react-native';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import { Sizing, Spacing } from '@/ui/foundation/tokens/measures';

export const profilePageStyles = StyleSheet.create({
  profileWrapper: { height: '100%', backgroundColor: GlobalColors.background },
  /** The frame around a profile's scrolling list. */
  scrollView: { height: '100%', borderTopLeftRadius: Sizing.L, borderTopRightRadius: Sizing.L, overflow: 'hidden' },
  header: { gap: Spacing.L },
});
