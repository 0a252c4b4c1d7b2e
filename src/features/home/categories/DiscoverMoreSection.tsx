import { View } from 'react-native';
import type { DiscoverCategory } from '@/features/event-feeds/useListCategories';
import { Center } from '@/ui/foundation/layout/stacks';
import { Skeletons } from '@/ui/foundation/lists/VexoList';
import { Skeleton } from '@/ui/foundation/media/skeletons';
import { Text } from '@/ui/foundation/text/Text';
import { HomeTabSection } from '../feed/HomeTabSection';
import { CategoryCard } from './CategoryCard';

const NUM_CATEGORIES = 8;
const CARD_HEIGHT = 80;

interface Props {
  categories?: DiscoverCategory[];
  isLoading: boolean;
  isError: boolean;
}

export const DiscoverMoreSection = (props: Props) => (
  <HomeTabSection title="Discover more" description="explore categories to find your vibe">
    <DiscoverMoreContent {...props} />
  </HomeTabSection>
);

function DiscoverMoreContent({ categories, isLoading, isError }: Props) {
  if (isLoading) return <CategoryCardsSkeleton />;
  if (isError || !categories?.length) return <CategoryCardsError isEmpty={!isError} />;
  return (
    <View className="gap-3">
      {categories.map((category, index) => (
        <CategoryCard key={category.slug} category={category} index={index} />
      ))}
    </View>
  );
}

const CategoryCardsSkeleton = () => (
  <View testID="discover-more-skeleton" className="gap-3">
    <Skeletons count={NUM_CATEGORIES}>
      <Skeleton height={CARD_HEIGHT} />
    </Skeletons>
  </View>
);

/** The message is as tall as the placeholder, so that nothing below it jumps. */
const CategoryCardsError = ({ isEmpty }: { isEmpty: boolean }) => (
  <Center
    testID="discover-more-error"
    accessibilityRole="summary"
    className="gap-1 px-6"
    style={{ height: (CARD_HEIGHT + 12) * NUM_CATEGORIES }}
  >
    <Text className="font-sans-medium">{isEmpty ? 'No categories found' : "Couldn't load categories"}</Text>
    <Text className="text-center text-sm opacity-70">
      {isEmpty ? 'Please try again later.' : 'Please check your connection and try again later.'}
    </Text>
  </Center>
);
