import { StyleSheet, View } from 'react-native';
import { HeaderSkeleton } from '@/ui/foundation/media/skeletons';
import { Header } from '@/ui/foundation/text/Header';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';
import { Shadows } from '@/ui/foundation/tokens/shadows';

export const ExplorePageShadow = { ...Shadows.dark, shadowRadius: Spacing.XS };

type Props = { title: string; location: string; onPressHeader: () => void };

export const ExploreEventCardInformation = ({ title, location, onPressHeader }: Props) => (
  <View style={styles.lines}>
    <Header role="link" variants={['h2']} numberOfLines={2} onPress={onPressHeader} style={styles.title}>
      {title.trim()}
    </Header>
    <Header variants={['h6']} numberOfLines={1} style={styles.location}>
      {location}
    </Header>
  </View>
);

ExploreEventCardInformation.Skeleton = function ExploreCardInformationSkeleton() {
  return (
    <View style={styles.lines}>
      <HeaderSkeleton variant="h2" width={normalize(100)} />
      <HeaderSkeleton variant="h2" width={normalize(100)} />
    </View>
  );
};

const styles = StyleSheet.create({
  lines: { gap: normalize(5) },
  title: { ...ExplorePageShadow, lineHeight: normalize(36) },
  location: { ...ExplorePageShadow, fontSize: normalize(22), lineHeight: normalize(24) },
});
