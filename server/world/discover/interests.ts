import type { Account } from '../accounts/records';
import type { Event } from '../events/records';
import type { Id } from '../ids';
import type { World } from '../world';

export const isInCategory = (event: Event, category: { subCategories: string[]; eventIds: Id[] }) =>
  category.subCategories.includes(event.subCategory) || category.eventIds.includes(event._id);

/** Whether the event is of a kind that the person picked on their first run. */
export const isOfInterest = (world: World, event: Event, viewer?: Account) =>
  [...world.categories.values()].some(
    (category) => viewer?.selectedTopCategories?.includes(category.internalTag) && isInCategory(event, category),
  );
