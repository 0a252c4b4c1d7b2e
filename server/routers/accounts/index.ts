import { router } from '../../trpc';
import { accountProcedures } from './account';
import { locationProcedures } from './location';
import { orderProcedures } from './orders';
import { organizerProcedures } from './organizer';
import { ownAccountProcedures } from './ownAccount';
import { profileProcedures } from './profile';
import { settingsProcedures } from './settings';

export const accountsRouter = router({
  ...accountProcedures,
  ...locationProcedures,
  ...orderProcedures,
  ...organizerProcedures,
  ...ownAccountProcedures,
  ...profileProcedures,
  ...settingsProcedures,
});
