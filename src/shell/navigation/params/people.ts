import { useGlobalSearchParams } from 'expo-router';
import { z } from 'zod';
import { zobjectId } from '@/domain/ids';
import { booleanText, readStrictly, strictParams } from './routeParams';

const ID_PREFIX = 'id:';

/** A profile's route holds "id:" and its id, or its public name. */
const profileIdentifier = z.union([
  z
    .string()
    .startsWith(ID_PREFIX)
    .transform((text) => text.slice(ID_PREFIX.length))
    .pipe(zobjectId)
    .transform((_id) => ({ _id })),
  z
    .string()
    .refine((text) => !text.startsWith(ID_PREFIX))
    .transform((url) => ({ url })),
]);

export const useProfilePageSearchParams = strictParams(
  z.object({ identifier: profileIdentifier }).transform(({ identifier }) => identifier),
  'Invalid profile search params',
);

export const useAccountProfilePageSearchParams = strictParams(
  z
    .object({ identifier: profileIdentifier })
    .transform(({ identifier }) =>
      '_id' in identifier ? { accountId: identifier._id } : { username: identifier.url },
    ),
  'Invalid account profile search params',
);

export const useAccountProfilePageContextParams = strictParams(
  z.object({ guestlistEventId: z.string().optional() }),
  'Invalid account profile context search params',
);

export const useGroupProfilePageSearchParams = strictParams(
  z
    .object({ identifier: profileIdentifier })
    .transform(({ identifier }) => ('_id' in identifier ? { groupId: identifier._id } : identifier)),
  'Invalid group profile search params',
);

export const useFollowersPageSearchParams = strictParams(
  z.object({ withContactsModalOpen: booleanText('withContactsModalOpen').prefault('false') }),
  'Invalid followers page search params',
);

export const useFollowingPageSearchParams = strictParams(
  z.object({
    withContactsModalOpen: booleanText('withContactsModalOpen').prefault('false'),
    initialTab: z.enum(['Accounts', 'Organizations']).default('Accounts'),
  }),
  'Invalid following page search params',
);

export const useGroupAlertPreferencesSearchParams = strictParams(
  z.object({ id: z.string() }),
  'Invalid group alert preferences search params',
);

const readPhoneSignup = readStrictly(
  z.object({ token: z.string(), phone: z.string() }),
  'Invalid phone signup search params',
);

export const usePhoneSignupSearchParams = () => readPhoneSignup(useGlobalSearchParams());
