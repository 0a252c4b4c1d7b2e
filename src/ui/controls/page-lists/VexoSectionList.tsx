import type { ComponentType, Ref } from 'react';
import { SectionList, type SectionListProps, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useRefresh, validCount, validGap } from '@/ui/foundation/lists/listRules';
import { RefreshControl } from '@/ui/foundation/lists/RefreshControl';
import { type ListStateProps, Skeletons } from '@/ui/foundation/lists/VexoList';
import { LoadFailure } from '@/ui/foundation/loading/LoadFailure';

type HandledHere = 'sections' | 'onRefresh' | 'refreshControl' | 'refreshing' | 'showsVerticalScrollIndicator';

export type VexoSectionListProps<Item, Section> = Omit<SectionListProps<Item, Section>, HandledHere> &
  ListStateProps & {
    sections?: SectionListProps<Item, Section>['sections'];
    listRef?: Ref<SectionList<Item, Section>>;
  };

// An animated list also takes scroll handlers that run on the UI thread.
const AnimatedSectionList = Animated.createAnimatedComponent(SectionList) as ComponentType<object>;

/** A list of titled sections. When it is empty, `EmptyComponent` stands alone, without the list's header. */
export function VexoSectionList<Item, Section>({
  sections,
  gap,
  failure,
  loading = false,
  SkeletonComponent,
  numSkeleton,
  EmptyComponent,
  refresh,
  RefreshColor,
  listRef,
  contentContainerStyle,
  ...list
}: VexoSectionListProps<Item, Section>) {
  const { refreshing, onRefresh } = useRefresh(refresh);
  const contentStyle = StyleSheet.flatten<ViewStyle>([
    { gap: validGap(gap), paddingBottom: 10 },
    contentContainerStyle,
  ]);

  if (failure && !sections?.length) {
    return <LoadFailure {...failure} style={[{ marginTop: contentStyle.paddingTop }, failure.style]} />;
  }
  if (loading) {
    return (
      <View style={contentStyle}>
        <Skeletons count={validCount(numSkeleton)}>{SkeletonComponent}</Skeletons>
      </View>
    );
  }
  if (!Array.isArray(sections) || sections.length === 0) return EmptyComponent;

  const { paddingTop } = contentStyle;
  const control = refresh && (
    <RefreshControl
      refreshing={refreshing}
      onRefresh={onRefresh}
      color={RefreshColor}
      progressViewOffset={typeof paddingTop === 'number' ? paddingTop : undefined}
    />
  );
  const props: SectionListProps<Item, Section> & { ref?: typeof listRef } = {
    ...list,
    ref: listRef,
    sections,
    contentContainerStyle: contentStyle,
    showsVerticalScrollIndicator: false,
    refreshControl: control,
  };
  return <AnimatedSectionList {...props} />;
}
