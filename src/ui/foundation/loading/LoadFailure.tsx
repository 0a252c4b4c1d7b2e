import { TriangleAlert } from 'lucide-react-native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { explainFailure } from '@/services/api/errors';
import { retryFailedReads } from '@/services/api/queryClient';
import { LegacyButton } from '../press/LegacyButton';
import { Paragraph } from '../text/Paragraph';
import { Colors } from '../tokens/colors';
import { Spacing } from '../tokens/measures';

export interface LoadFailureProps {
  /** Explained below the title; without it the title stands alone. */
  error?: unknown;
  onRetry: () => unknown;
  title?: string;
  /** Replaces the error's explanation. */
  subtitle?: string;
  retryText?: string;
  /** For one section of a page: no sign, smaller words. */
  compact?: boolean;
  onLightBackground?: boolean;
  style?: StyleProp<ViewStyle>;
}

type Read = { data?: unknown; error: unknown; refetch: () => unknown };

/** A query's failure, for `LoadFailure` and for the `failure` of a list. What a query still holds stays on the screen. */
export const failureOf = (
  { data, error, refetch }: Read,
  look?: Omit<Partial<LoadFailureProps>, 'error'>,
): LoadFailureProps | undefined => (error && data === undefined ? { error, onRetry: refetch, ...look } : undefined);

/** Stands in the place of what could not be loaded, in the middle of the room that it gets. */
export function LoadFailure({
  error,
  onRetry,
  title = 'Something went wrong',
  subtitle = error ? explainFailure(error) : undefined,
  retryText = 'Try again',
  compact = false,
  onLightBackground = false,
  style,
}: LoadFailureProps) {
  const color = onLightBackground ? Colors.black : Colors.white;

  function retry() {
    onRetry();
    void retryFailedReads();
  }

  return (
    <View style={[styles.block, compact && styles.compact, style]}>
      {!compact && <TriangleAlert size={50} strokeWidth={1.25} color={color} />}
      <View style={styles.texts}>
        <Paragraph variants={[compact ? 'small' : 'large', 'center']} style={{ color }}>
          {title}
        </Paragraph>
        {!!subtitle && (
          <Paragraph variants={[compact ? 'xs' : 'small', 'center']} style={[styles.reason, { color }]}>
            {subtitle}
          </Paragraph>
        )}
      </View>
      <LegacyButton variant={onLightBackground || compact ? 'light' : 'white'} onPress={retry}>
        {retryText}
      </LegacyButton>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: Spacing.XL, gap: Spacing.XL },
  compact: { flexGrow: 0, padding: Spacing.L, gap: Spacing.L },
  texts: { gap: Spacing.M },
  reason: { opacity: 0.6 },
});
