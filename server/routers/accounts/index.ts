import { router } from '../../trpc';
import { accountProcedures } from './account';
import { locationProcedures } from './location';
import { orderProcedures } from './orders';
import { organizerProcedures } from './organizer';
import { ownAccountProcedures } from './ownAccount';
import { profileProcedures } from './profile';

export const accountsRouter = router({
  ...accountProcedures,
  ...locationProcedures,
  ...orderProcedures,
  ...organizerProcedures,
  ...ownAccountProcedures,
  ...profileProcedures,
});
