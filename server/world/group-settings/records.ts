import type { Id } from '../ids';
import type { Instant } from '../instants';

/** `newNameFrom` is when the organization may take a name other than the former one. */
export type Renaming = { formerName: string; newNameFrom: Instant };

export const groupSettingsTables = () => ({
  /** The latest of each organization. */
  renamings: new Map<Id, Renaming>(),
});
