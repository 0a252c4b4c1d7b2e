import { tzOffset } from '@date-fns/tz';
import { plain } from '@/domain';

type Facts = {
  name: string;
  address: string;
  at: [lat: number, lng: number];
  zone: string;
  /** Number and street; a city has none. */
  street?: [string, string];
  city: string;
  state: string;
  postalCode?: string;
  hasNoDetails?: boolean;
};

const EAST = 'America/New_York';
const WEST = 'America/Los_Angeles';

const city = (name: string, state: string, at: Facts['at'], zone: string, postalCode?: string): Facts => ({
  name,
  city: name,
  state,
  at,
  zone,
  postalCode,
  address: `${name}, ${state}, USA`,
});

const venue = (name: string, street: [string, string], town: Facts, postalCode: string, at: Facts['at']): Facts => ({
  ...town,
  name,
  street,
  postalCode,
  at,
  address: `${street.join(' ')}, ${town.city}, ${town.state} ${postalCode}, USA`,
});

const newYork = city('New York', 'NY', [40.7128, -74.006], EAST);
const losAngeles = city('Los Angeles', 'CA', [34.0522, -118.2437], WEST);

const FACTS: Facts[] = [
  city('Chicago', 'IL', [41.8781, -87.6298], 'America/Chicago'),
  city('Chico', 'CA', [39.7285, -121.8375], WEST),
  losAngeles,
  newYork,
  city('Cambridge', 'MA', [42.3736, -71.1097], EAST),
  city('Hoboken', 'NJ', [40.744, -74.0324], EAST, '07030'),
  venue('Pier Hall', ['89', 'South Street'], newYork, '10038', [40.7056, -74.0018]),
  venue('Sunset Yard', ['3100', 'Sunset Boulevard'], losAngeles, '90026', [34.0851, -118.2748]),
  { ...venue('Vanished Ballroom', ['1', 'Lost Lane'], newYork, '10004', [40.703, -74.012]), hasNoDetails: true },
];

const placeIdOf = (name: string) => `place-${name.toLowerCase().replaceAll(' ', '-')}`;

const descriptionOf = ({ name, street, address }: Facts) => (street ? `${name}, ${address}` : address);
const typesOf = ({ street }: Facts) => (street ? ['establishment', 'night_club'] : ['locality', 'political']);

/** The places of which every typed word begins a word. */
export function predictPlaces(input: string, types: string) {
  const wordsOf = (text: string) =>
    plain(text)
      .split(/[\s,]+/)
      .filter(Boolean);
  const typed = wordsOf(input);
  const isOfKind = ({ street }: Facts) => !types || !street === types.startsWith('(');
  const isMeant = (facts: Facts) =>
    typed.every((part) => wordsOf(descriptionOf(facts)).some((word) => word.startsWith(part)));
  return FACTS.filter((facts) => typed.length && isOfKind(facts) && isMeant(facts))
    .slice(0, 5)
    .map((facts) => ({ place_id: placeIdOf(facts.name), description: descriptionOf(facts), types: typesOf(facts) }));
}

export function placeDetails(placeId: string) {
  const facts = FACTS.find(({ name }) => placeIdOf(name) === placeId);
  if (!facts || facts.hasNoDetails) return undefined;
  const { name, address, at, zone, street, state, postalCode } = facts;
  const parts = {
    street_number: street?.[0],
    route: street?.[1],
    locality: facts.city,
    administrative_area_level_1: state,
    country: 'US',
    postal_code: postalCode,
  };
  return {
    place_id: placeId,
    name,
    formatted_address: address,
    geometry: { location: { lat: at[0], lng: at[1] } },
    utc_offset: tzOffset(zone, new Date()),
    types: typesOf(facts),
    address_components: Object.entries(parts).flatMap(([type, text]) =>
      text ? { types: [type], short_name: text, long_name: text } : [],
    ),
  };
}
