import { router } from '../../trpc';
import { financeProcedures } from './finance';
import { organizerProcedures } from './organizer';
import { profileProcedures } from './profile';
import { settingsProcedures } from './settings';

export const groupsRouter = router({
  ...organizerProcedures,
  ...financeProcedures,
  ...profileProcedures,
  ...settingsProcedures,
});
