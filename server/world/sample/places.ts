/*
 * Holds the venues of the sample events, each in the shape of an event's `venue` and `location`,
 * so that it can be spread straight into one.
 */
import type { Event } from '../events/records';

/**
 * Latitude comes first in the arguments, but a GeoJSON point wants longitude first, so the two are
 * swapped: the Boathouse, given as 40.7026, -73.9972, is stored as [-73.9972, 40.7026]. Spreading
 * a place copies only references, so events at one venue share its nested objects unless they are
 * cloned.
 */
export const place = (name: string, address: string, lat: number, lng: number): Pick<Event, 'venue' | 'location'> => ({
  venue: { name, address },
  location: { type: 'Point', coordinates: [lng, lat] },
});

export const boathouse = place('The Boathouse', '2 Furman Street, Brooklyn, NY 11201', 40.7026, -73.9972);
export const engineRoom = place('Engine Room', '141 Plymouth Street, Brooklyn, NY 11201', 40.7036, -73.9873);
export const velvetHall = place('Velvet Hall', '58 Front Street, New York, NY 10004', 40.7039, -74.0098);
export const glasshouse = place('Glasshouse No. 9', '9 Van Dyke Street, Brooklyn, NY 11231', 40.6755, -74.0171);
export const rooftop = place('Signal Rooftop', '76 North 4th Street, Brooklyn, NY 11249', 40.7177, -73.9631);
export const blueDoor = place('The Blue Door', '211 Atlantic Avenue, Brooklyn, NY 11201', 40.6899, -73.9925);
export const dryDock = place('Dry Dock 4', '63 Flushing Avenue, Brooklyn, NY 11205', 40.6993, -73.9716);
export const lakeside = place('Echo Park Lakeside', '751 Echo Park Avenue, Los Angeles, CA 90026', 34.0727, -118.2606);
export const ferryHouse = place('The Ferry House', '1 Water Street, Brooklyn, NY 11201', 40.7033, -73.9945);
export const railwayArch = place('Bogen 9', 'Holzmarktstraße 9, 10179 Berlin', 52.5152, 13.4197);
export const sugarBeach = place('Sugar Beach', '11 Dockside Drive, Toronto, ON M5A 1B6', 43.6429, -79.3673);
