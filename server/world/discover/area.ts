import {
  CENTER_COORDINATES_OF_WHERE_OPTIONS,
  isLocationBasedWhereOption,
  locationIsInNewYorkCity,
  milesToRadians,
  type Neighborhood,
} from '@/domain';
import { isLocationHidden } from '../events/events';
import type { Event } from '../events/records';

/** Longitude first. */
export type Coordinates = readonly [number, number];
export type Area = { center: Coordinates; miles: number };

/** How far "no limit" reaches: a city and its surroundings. */
const AREA_MILES = 60;

const inRadians = (degrees: number) => (degrees * Math.PI) / 180;

function milesBetween(from: Coordinates, to: Coordinates) {
  const [lng1, lat1, lng2, lat2] = [...from, ...to].map(inRadians);
  const chord = Math.sin((lat2 - lat1) / 2) ** 2 + Math.cos(lat1) * Math.cos(lat2) * Math.sin((lng2 - lng1) / 2) ** 2;
  return (2 * Math.asin(Math.min(1, Math.sqrt(chord)))) / milesToRadians(1);
}

/** To a tenth of a degree, which is up to 7 miles. */
const roughly = (degrees: number) => Math.round(degrees * 10) / 10;

/** A hidden place counts too, but only roughly: one could find it by asking with ever smaller circles. */
export function isInArea(event: Event, { center, miles }: Area) {
  if (!event.location) return false;
  const [lng, lat] = event.location.coordinates;
  return milesBetween(center, isLocationHidden(event) ? [roughly(lng), roughly(lat)] : [lng, lat]) <= miles;
}

type Place = { where: string; coordinates?: Coordinates; maxRadius: number | 'infinity' };

/** The area of a place filter. A chosen city hides the radius slider, so its stop doesn't count there. */
export function areaOf({ where, coordinates, maxRadius }: Place): Area | 'anywhere' | 'unknown' {
  if (where === 'All Locations') return 'anywhere';
  const center = isLocationBasedWhereOption(where) ? CENTER_COORDINATES_OF_WHERE_OPTIONS[where] : coordinates;
  if (!center) return 'unknown';
  const hasRadius = (where === 'Near Me' || where === '') && maxRadius !== 'infinity';
  return { center, miles: hasRadius ? maxRadius : AREA_MILES };
}

// A place belongs to the nearest of these landmarks.
const LANDMARKS: [Neighborhood, Coordinates][] = [
  ['downtown', [-74.009, 40.708]],
  ['downtown', [-73.997, 40.728]],
  ['midtown', [-73.985, 40.755]],
  ['uptown', [-73.96, 40.795]],
  ['uptown', [-73.94, 40.84]],
  ['brooklyn', [-73.993, 40.698]],
  ['brooklyn', [-73.955, 40.715]],
  ['brooklyn', [-73.96, 40.64]],
  ['queens', [-73.93, 40.755]],
  ['queens', [-73.81, 40.71]],
  ['queens', [-73.82, 40.59]],
  ['bronx', [-73.89, 40.845]],
  ['staten-island', [-74.12, 40.6]],
];

export function neighborhoodOf({ location }: Event): Neighborhood | undefined {
  const [lng, lat] = location?.coordinates ?? [];
  if (!location || !locationIsInNewYorkCity({ lat, lng })) return undefined;
  const away = (landmark: (typeof LANDMARKS)[number]) => milesBetween(landmark[1], location.coordinates);
  return LANDMARKS.reduce((nearest, landmark) => (away(landmark) < away(nearest) ? landmark : nearest))[0];
}
