import { CENTER_COORDINATES_OF_WHERE_OPTIONS, isLocationBasedWhereOption } from '@/domain/exploreOptions';
import type { DiscoveryLocation } from '@/domain/locations';

/** Longitude first. */
export type Coordinates = [number, number];

/** Only "Near Me" can be without coordinates, while the device is being asked. */
export type Place = { where: string; coordinates?: Coordinates };

/** A listed city has its centre. Of any other place without coordinates nothing is known, so the device decides. */
export function placeOf(where: string, coordinates?: Coordinates): Place {
  if (coordinates) return { where, coordinates };
  if (isLocationBasedWhereOption(where)) return { where, coordinates: [...CENTER_COORDINATES_OF_WHERE_OPTIONS[where]] };
  return { where: 'Near Me' };
}

export function whereParamToTLocation(where: string, [long, lat]: Coordinates = [0, 0]): DiscoveryLocation {
  if (where === 'All Locations') return { type: 'all', location: where };
  if (!isLocationBasedWhereOption(where)) return { type: 'custom', location: where, lat, long };
  const centre = CENTER_COORDINATES_OF_WHERE_OPTIONS[where];
  return { type: 'preset', location: where, lat: centre[1], long: centre[0] };
}

export const tLocationToWhereParam = ({ location }: DiscoveryLocation): string => location;

/** The place as chips and headers name it. */
export function getLocationText(where: string) {
  if (where === 'Near Me') return 'Nearby';
  if (where === 'New York City') return 'New York';
  return where.split(',')[0].trim();
}
