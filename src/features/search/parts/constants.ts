/*
 * Holds measures, labels and titles for the search list; the element height is worked out from the
 * picture size and spacing, so it follows when either changes.
 */
import { Spacing } from '@/ui/foundation/tokens/measures';

export const EXPANDED_SEARCH_PAGE_LIMIT = 24;
const SHOW_PREV_EVENTS_TEXT = 'Show Past';
const HIDE_PREV_EVENTS_TEXT = 'Hide Past';
export const LETTER_SPACING = -0.5;
export const SEARCH_IMAGE_SIZE = 35;
export const SEARCH_ELEMENT_HEIGHT = SEARCH_IMAGE_SIZE + 2 * Spacing.S;
export const FLYER_RADIUS = 10;

export type EntityType = 'events' | 'organizations' | 'accounts';
export const TITLES: Record<EntityType, string> = { events: 'Events', organizations: 'Organizers', accounts: 'People' };

/**
 * True means past events are visible, so the label offers to hide them.
 */
export const pastEventsText = (arePastShown: boolean) => (arePastShown ? HIDE_PREV_EVENTS_TEXT : SHOW_PREV_EVENTS_TEXT);
