/*
 * Frames search results in titled sections, with optional chips for viewing all and for showing or
 * hiding past events. The plain section is the base; Top is the same without its separator, and
 * Expanded is a separate, simpler layout with a large header. Sections hold no state: the caller
 * owns what is shown and passes in handlers and the toggle's label. Loading and empty states for
 * the lists are here too.
 */
import { Search } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { SeparatorLine } from '@/ui/foundation/layout/SeparatorLine';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { Skeletons } from '@/ui/foundation/lists/VexoList';
import { LegacyChip } from '@/ui/foundation/press/LegacyChip';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { EXPLORE_HEADER_TEXT, Spacing } from '@/ui/foundation/tokens/measures';
import { SearchResultElement } from '../SearchResultElement';
import { LETTER_SPACING } from './ResultRow';

export type EntityType = 'events' | 'organizations' | 'accounts';
/**
 * The Record type makes the compiler demand a title for each entity type that is added.
 */
export const TITLES: Record<EntityType, string> = { events: 'Events', organizations: 'Organizers', accounts: 'People' };

const SHOW_PREV_EVENTS_TEXT = 'Show Past';
const HIDE_PREV_EVENTS_TEXT = 'Hide Past';
/**
 * The label names what a press will do, not the current state: with past events shown it reads
 * 'Hide Past'.
 */
export const pastEventsText = (arePastShown: boolean) => (arePastShown ? HIDE_PREV_EVENTS_TEXT : SHOW_PREV_EVENTS_TEXT);

export interface SearchResultSectionProps extends PropsWithChildren {
  title: string;
  /**
   * Used twice, by the heading and by the 'View All' chip; without it the heading does not react
   * to a press.
   */
  onViewAll?: () => void;
  onToggle?: () => void;
  /**
   * The toggle chip needs this as well as onToggle; with a missing or empty text no toggle is
   * drawn.
   */
  toggleText?: string;
  showSeparator?: boolean;
}

export function SearchResultSection({
  title,
  onViewAll,
  onToggle,
  toggleText,
  showSeparator = true,
  children,
}: SearchResultSectionProps) {
  return (
    <View role="region" aria-label={title} style={styles.section}>
      <Paragraph role="heading" variants={['medium', 'semibold']} onPress={onViewAll} style={styles.title}>
        {title}
      </Paragraph>
      <View>{children}</View>
      {(onViewAll || onToggle) && (
        <View style={styles.chips}>
          {onViewAll && <LegacyChip active title="View All" onPress={onViewAll} />}
          {onToggle && !!toggleText && <LegacyChip active title={toggleText} onPress={onToggle} />}
        </View>
      )}
      {showSeparator && <SeparatorLine.Default />}
    </View>
  );
}

SearchResultSection.Top = function TopSearchResultSection(section: SearchResultSectionProps) {
  // The false comes after the spread, so it wins over a showSeparator passed by the caller.
  return <SearchResultSection {...section} showSeparator={false} />;
};

SearchResultSection.Expanded = function ExpandedResultSection({
  title,
  children,
}: PropsWithChildren<{ title: string }>) {
  return (
    <View style={styles.expanded}>
      <Header role="heading" variants={['h2']}>
        {title}
      </Header>
      {children}
    </View>
  );
};

/**
 * An undefined radius falls through to the skeleton's own default, a circle. The list is announced
 * once as loading, by the wrapper's role and label.
 */
export const LoadingSearchResultList = ({ imageBorderRadius }: { imageBorderRadius?: number }) => (
  <View role="progressbar" aria-label="Loading">
    <Skeletons count={3}>
      <SearchResultElement.Skeleton imageBorderRadius={imageBorderRadius} />
    </Skeletons>
  </View>
);

export const EmptySearchListPlaceholder = ({ clearSearch }: { clearSearch: () => void }) => (
  <ListEmptyPlaceholder
    visual={<Search size={40} color={Colors.grey} />}
    title="No results found"
    subtitle="Try searching for something else"
    ctaText="Clear search"
    ctaHandler={clearSearch}
  />
);

/** Makes the heading, which can be pressed, as high as a finger. */
const REACH = 13;

/**
 * On the title, the negative margin takes back what the padding adds: the touch area grows by 13
 * above and below, 26 in all, while the neighbours stay where they were.
 */
const styles = StyleSheet.create({
  section: { gap: Spacing.M },
  title: {
    ...EXPLORE_HEADER_TEXT,
    letterSpacing: LETTER_SPACING,
    paddingHorizontal: Spacing.S,
    paddingVertical: REACH,
    marginVertical: -REACH,
  },
  chips: { flexDirection: 'row', gap: Spacing.M, paddingHorizontal: Spacing.S, paddingBottom: Spacing.M },
  expanded: { width: '100%', gap: Spacing.L, paddingHorizontal: Spacing.S, paddingVertical: Spacing.L },
});
