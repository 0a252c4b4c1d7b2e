import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Page } from '@/shell/page/Page';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { HeaderSkeleton } from '@/ui/foundation/media/skeletons';
import { Spacing } from '@/ui/foundation/tokens/measures';

export const LoadingState = () => (
  <Page headerTitle="Account Settings">
    <View aria-busy aria-label="Loading" style={styles.rows}>
      <LoadingElement />
      <LoadingElement />
      <LoadingElement />
      <View style={styles.heading}>
        <HeaderSkeleton variant="h2" />
      </View>
      <LoadingElement />
      <LoadingElement />
      <LoadingElement />
      <LoadingElement />
    </View>
  </Page>
);

const randomWidth = () => 200 + Math.floor(Math.random() * 100);

function LoadingElement() {
  const [labelWidth] = useState(randomWidth);
  const { width } = useDimensions();
  return (
    <View style={styles.row}>
      <HeaderSkeleton variant="h4" width={labelWidth} />
      <HeaderSkeleton variant="h4" width={Math.max(0, width - labelWidth - 50)} />
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: Spacing.XXL, padding: Spacing.L },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  heading: { width: '44%' },
});
