import AsyncStorage from '@react-native-async-storage/async-storage';
import { randomUUID } from 'expo-crypto';
import { z } from 'zod';
import { Time } from '@/domain/dates/Time';
import { ADDITIONAL_TIME_FOR_SELLING_AT_THE_DOOR } from '@/domain/events/eventConstants';

const coverChargeSchema = z.object({
  amount: z.number(),
  title: z.string(),
  /** Milliseconds, as for `createdAt`. A charge without them, or with 0, never expires. */
  expiration: z.number().optional(),
  createdAt: z.number(),
});

/** An amount that a seller has made up. It lives on their phone alone, for one event. */
export type CoverCharge = z.output<typeof coverChargeSchema>;
export type NewCoverCharge = Pick<CoverCharge, 'amount' | 'title'>;
/** The charges by id, in the order of their making. */
export type CoverCharges = ReadonlyMap<string, CoverCharge>;

const PREFIX = 'cover_charge_';

export const createCoverChargeId = () => PREFIX + randomUUID();

export const isTicketCoverCharge = (id: string) => id.startsWith(PREFIX);

export const getCoverChargesStorageKey = (eventId: string) => `SellAtTheDoor_CoverCharges_${eventId}`;

export function getCoverChargeExpiration(eventEndTime: string | undefined, createdAt: number) {
  const [count, unit] = ADDITIONAL_TIME_FOR_SELLING_AT_THE_DOOR;
  return (eventEndTime ? Date.parse(eventEndTime) : createdAt) + new Time(`${count} ${unit}`).toMilliseconds();
}

/** Reads the charges that have not expired. What can't be read counts as none. */
export async function readCoverCharges(eventId: string): Promise<CoverCharges> {
  try {
    const stored = (await AsyncStorage.getItem(getCoverChargesStorageKey(eventId))) ?? '{}';
    const charges = Object.entries(z.record(z.string(), coverChargeSchema).parse(JSON.parse(stored)));
    return new Map(charges.filter(([, { expiration }]) => !expiration || expiration > Date.now()));
  } catch {
    return new Map();
  }
}

export const writeCoverCharges = (eventId: string, charges: CoverCharges) =>
  AsyncStorage.setItem(getCoverChargesStorageKey(eventId), JSON.stringify(Object.fromEntries(charges)));
