import { StyleSheet, View } from 'react-native';
import { HeaderSkeleton, LegacySkeleton } from '@/ui/foundation/media/skeletons';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

const thumbnail = { width: 40, height: 40, borderRadius: 9 };

export const EventOverviewHeader = ({ name, flyer, startDate }: { name: string; flyer: string; startDate: string }) => (
  <View style={styles.row}>
    <VexoImage source={{ uri: flyer }} transformOptions={{ width: 160 }} style={thumbnail} />
    <View style={styles.texts}>
      <Header role="heading" variants={['h5']} numberOfLines={1}>
        {name}
      </Header>
      <Paragraph variants={['xs', 'bold', 'whiteWithOpacity']}>{startDate}</Paragraph>
    </View>
  </View>
);

EventOverviewHeader.Skeleton = function EventOverviewHeaderSkeleton() {
  return (
    <View style={styles.row}>
      <LegacySkeleton {...thumbnail} />
      <View style={styles.texts}>
        <HeaderSkeleton variant="h5" />
        <HeaderSkeleton variant="h6" width={140} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.L },
  texts: { flex: 1, gap: Spacing.XS },
});
