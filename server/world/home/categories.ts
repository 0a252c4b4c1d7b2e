import type { Account } from '../accounts/records';
import { feedPage } from '../discover/eventSummary';
import { isInCategory } from '../discover/interests';
import type { Event } from '../events/records';
import type { Paging } from '../pages';
import type { World } from '../world';
import { type HomeFilter, nearbyEvents } from './nearby';

export const listCategories = (world: World) =>
  [...world.categories.values()].map(({ subCategories, eventIds, carouselDescription, ...shown }) => shown);

/** What the staff chose for an event says more than what its organizer filed it under. */
export function categoryOf(world: World, event: Event) {
  const holding = [...world.categories.values()].filter((category) => isInCategory(event, category));
  return holding.find(({ eventIds }) => eventIds.includes(event._id)) ?? holding.at(0);
}

/** An old link may name a category that is gone: it is empty, and no error. */
export function categoryFeed(world: World, question: HomeFilter & Paging & { category: string }, viewer?: Account) {
  const category = world.categories.get(question.category);
  const events = category ? nearbyEvents(world, question).filter((event) => isInCategory(event, category)) : [];
  return feedPage(world, events, { ...question, viewer });
}
