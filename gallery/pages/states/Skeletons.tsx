/*
 * Shows the loading placeholders in the sizes and shapes that they take: LegacySkeleton,
 * HeaderSkeleton for each heading level, and Skeleton with class names.
 */
import { View } from 'react-native';
import { Column, Row } from '@/ui/foundation/layout/stacks';
import { HeaderSkeleton, LegacySkeleton, Skeleton } from '@/ui/foundation/media/skeletons';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Specimen } from '../../Specimen';

/**
 * A LegacySkeleton without a size fills its parent, so the View around it must have a height, here
 * 80. A radius of half the side makes a circle: 32 for 64. In the last row `grow` gives the column
 * the width left beside the avatar, and the 70% is taken from that.
 */
export const Skeletons = () => (
  <>
    <Specimen name="LegacySkeleton: filling its parent, a circle, lightMode">
      <View style={{ height: 80 }}>
        <LegacySkeleton />
      </View>
      <LegacySkeleton width={64} height={64} borderRadius={32} />
      <View style={{ padding: 12, backgroundColor: Colors.white }}>
        <LegacySkeleton height={40} width="60%" borderRadius={8} lightMode />
      </View>
    </Specimen>
    <Specimen name="HeaderSkeleton: h1 to h6">
      <Column>
        {(['h1', 'h2', 'h3', 'h4', 'h5', 'h6'] as const).map((variant) => (
          <HeaderSkeleton key={variant} variant={variant} />
        ))}
      </Column>
    </Specimen>
    <Specimen name="Skeleton">
      <Row>
        <Skeleton width={48} height={48} className="rounded-full" />
        <Column grow gap={2}>
          <Skeleton height={16} width="70%" />
          <Skeleton height={12} className="w-full" />
        </Column>
      </Row>
      <Skeleton height={120} className="rounded-xl" />
    </Specimen>
  </>
);
