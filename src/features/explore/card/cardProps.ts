import type { EventSummary } from '@/features/event-feeds/EventSummary';
import type { ExploreFilterParams } from '@/features/event-feeds/processExploreParams';

export type ExploreTabValue = 'forYou' | 'Trending' | 'following' | 'saved';
export type CardPress = { isExploreVideoCard: boolean; videoLoadTime?: number };

export interface ExploreCardProps {
  event: EventSummary;
  index: number;
  /** This is the current card of its list, which may itself be hidden. */
  inViewport: boolean;
  isActiveTab: boolean;
  selectedTab: ExploreTabValue;
  params: ExploreFilterParams;
  /** Opens the menu of an event. */
  setActiveEvent: (eventId: string) => void;
  onNavigateToEventCallback?: (press: CardPress) => void;
}
