import { MAX_MILES } from '@/domain';
import type { Area, Coordinates } from '../discover/area';
import { type EventFilter, findEvents } from '../discover/findEvents';
import type { World } from '../world';

export type HomeFilter = Omit<EventFilter, 'area'> & { coordinates: Coordinates };

/** One radius for everything on the home tab: the one with which its "for you" and "trending" pages ask. */
export const homeArea = (center: Coordinates): Area => ({ center, miles: MAX_MILES });

export const nearbyEvents = (world: World, { coordinates, ...filter }: HomeFilter) =>
  findEvents(world, { ...filter, area: homeArea(coordinates) });
