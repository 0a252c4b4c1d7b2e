import { router } from '../../trpc';
import { emailAndPhoneProcedures } from './emailAndPhone';
import { invitationProcedures } from './invitation';
import { orderProcedures } from './orders';
import { ownAccountProcedures } from './ownAccount';
import { profileProcedures } from './profile';

export const accountsRouter = router({
  ...ownAccountProcedures,
  ...emailAndPhoneProcedures,
  ...invitationProcedures,
  ...orderProcedures,
  ...profileProcedures,
});
