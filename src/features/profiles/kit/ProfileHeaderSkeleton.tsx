import { View } from 'react-native';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { ProfileHeader } from '../ProfileHeader';
import { ProfileMetrics } from '../ProfileMetricsAndSocialMedia';
import { profilePageStyles } from './profilePageStyles';

const blankMetrics = ['first', 'second', 'third'].map((label) => ({ label, metric: '' }));

/** Without a height the cover is a square. */
export function ProfileHeaderSkeleton({ height }: { height?: number }) {
  const { width } = useDimensions();
  return (
    <View style={profilePageStyles.header}>
      <ProfileHeader.Skeleton height={height ?? width} />
      <View style={{ paddingHorizontal: Spacing.S }}>
        <ProfileMetrics metrics={blankMetrics} isLoading />
      </View>
    </View>
  );
}
