/** Who the switches are evaluated for. */
export type GateUser = {
  userID?: string;
  stableID?: string;
  locale: string;
  appVersion?: string;
  custom: { groupId?: string; eventId?: string };
  customIDs: { groupId?: string; eventId?: string; stableID?: string };
};

export type DynamicConfig = { get: <Value>(key: string, otherwise: Value) => Value };

/** One set of answers. A new set is a new object, so that screens notice. */
export type Gates = {
  checkGate: (key: string) => boolean;
  getExperiment: (key: string) => { value: unknown; name: string; ruleID: string };
  getDynamicConfig: (key: string) => DynamicConfig;
};

/** The first screen waits for the switches, but no longer than this. */
export const PATIENCE_MS = 1000;

/** `success` tells whether an answer for this user has come. */
export type TellUser = (user: GateUser) => Promise<{ success: boolean; error?: unknown }>;

/**
 * Resolves once the switches are known or have taken too long, with the function that asks for another user's.
 * `publish` gets each set of answers, also a late one, and null when they are no longer known.
 */
export type GateSource = (user: GateUser, publish: (gates: Gates | null) => void) => Promise<TellUser>;
