import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/foundation/tokens/measures';

/** What the organizer's lists have in common. */
export const listStyles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.L },
  // An empty list's text is centred in what is free: a fixed distance from the top would push it off a small screen.
  empty: { flexGrow: 1 },
});
