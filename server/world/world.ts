import { accountTables } from './accounts/records';
import { cartTables } from './carts/records';
import { discoverTables } from './discover/records';
import { doorTables } from './door/records';
import { editorTables } from './editor/records';
import { eventPageTables } from './event-page/records';
import { eventTables } from './events/records';
import { feedTables } from './feed/records';
import { financeTables } from './finance/records';
import { groupSettingsTables } from './group-settings/records';
import { groupTables } from './groups/records';
import { homeTables } from './home/records';
import { mediaTables } from './media/records';
import { notificationTables } from './notifications/records';
import { optInTables } from './opt-ins/records';
import { orderTables } from './orders/records';
import { organizerTables } from './organizer/records';
import { outboxTables } from './outbox/records';
import type { PaymentProvider } from './payments/provider';
import { createStandInPayments, type StandInPayments } from './payments/standIn';
import { pictureTables } from './pictures/records';
import { profileTables } from './profiles/records';
import { seriesTables } from './series/records';
import { sharecutTables } from './sharecuts/records';
import { ticketTables } from './tickets/records';
import { transferTables } from './transfers/records';
import { waitlistTables } from './waitlist/records';

/** Everything the server knows, in memory. Rules are functions of it; nothing here knows HTTP. */
export type World = ReturnType<typeof createEmptyWorld>;

export const createEmptyWorld = (standInPayments: StandInPayments = createStandInPayments()) => ({
  ...accountTables(),
  ...groupTables(),
  ...groupSettingsTables(),
  ...eventTables(),
  ...pictureTables(),
  ...mediaTables(),
  ...cartTables(),
  ...notificationTables(),
  ...optInTables(),
  ...waitlistTables(),
  ...orderTables(),
  ...outboxTables(),
  ...ticketTables(),
  ...seriesTables(),
  ...transferTables(),
  ...eventPageTables(),
  ...editorTables(),
  ...organizerTables(),
  ...feedTables(),
  ...discoverTables(),
  ...homeTables(),
  ...doorTables(),
  ...financeTables(),
  ...profileTables(),
  ...sharecutTables(),
  payments: standInPayments.provider as PaymentProvider,
  /** Where people pay when no real provider is set. */
  standInPayments,
  switches: noSwitches(),
});

type Switches = {
  gates: Record<string, boolean>;
  experiments: Record<string, unknown>;
  dynamicConfigs: Record<string, Record<string, unknown>>;
};

const noSwitches = (): Switches => ({ gates: {}, experiments: {}, dynamicConfigs: {} });
