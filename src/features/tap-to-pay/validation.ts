import { Platform } from 'react-native';
import { TapToPayNotSetup, type TapToPayState } from '@/domain/money/payments';
import { buildInfo } from '@/platform/device/buildInfo';
import type { TapToPayGroup } from './useTapToPayData';

export enum SellAtTheDoorValidationFailureCode {
  NETWORK_ERROR = 0,
  NO_DEV_HOST_APP = 1,
  PLATFORM = 2,
  NOT_SETUP = 3,
  NOT_ENABLED = 4,
  CANT_ACCEPT_PAYMENTS = 5,
  NO_NFC_READER = 6,
  NO_FREE_EVENTS = 7,
}

export interface TapToPayValidationResult {
  valid: boolean;
  failureMessage?: string;
  failureCode?: SellAtTheDoorValidationFailureCode;
}

export const VALID: TapToPayValidationResult = { valid: true };

export const invalid = (
  code: keyof typeof SellAtTheDoorValidationFailureCode,
  failureMessage: string,
): TapToPayValidationResult => ({
  valid: false,
  failureMessage,
  failureCode: SellAtTheDoorValidationFailureCode[code],
});

export type GroupRecord = Pick<TapToPayGroup, 'tapToPayState' | 'canAcceptPayments' | 'name' | 'connectId'>;

export const getGroupTapToPayState = (groupData?: GroupRecord): TapToPayState =>
  groupData?.tapToPayState ?? TapToPayNotSetup;

/** `localReaderAvailable` is undefined until the phone has looked for its reader. */
export function validateGroupForTapToPay({
  groupData,
  localReaderAvailable,
}: {
  groupData?: GroupRecord;
  localReaderAvailable?: boolean;
}): TapToPayValidationResult {
  if (!groupData) {
    return invalid('NETWORK_ERROR', 'An error occurred while loading necessary data for In-Person Payments');
  }
  const needsSetup = getGroupTapToPayState(groupData) === TapToPayNotSetup;
  if (needsSetup && buildInfo.isSandboxClient) {
    return invalid('NO_DEV_HOST_APP', 'Setting up In-Person Payments is disabled in the development host app');
  }
  if (!groupData.canAcceptPayments) {
    return invalid(
      'CANT_ACCEPT_PAYMENTS',
      'Head to Finance Management to enable payment acceptance before setting up In-Person Payments',
    );
  }
  if (needsSetup && Platform.OS === 'android') {
    return invalid('PLATFORM', 'In-Person Payments must be set up for the first time on an iOS device');
  }
  if (needsSetup && localReaderAvailable === false) {
    return invalid(
      'NO_NFC_READER',
      "This device can't setup In-Person Payments because it does not have a compatible NFC reader. Please try using another device.",
    );
  }
  return VALID;
}

/** No kind of event is kept from selling at its door. */
export const validateEventForTapToPay = (_event: { eventData?: object; groupTapToPayState: TapToPayState }) => VALID;
