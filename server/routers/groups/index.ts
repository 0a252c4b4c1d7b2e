import { router } from '../../trpc';
import { doorProcedures } from './door';
import { editorProcedures } from './editor';
import { financeProcedures } from './finance';
import { organizerProcedures } from './organizer';
import { profileProcedures } from './profile';
import { settingsProcedures } from './settings';

export const groupsRouter = router({
  ...doorProcedures,
  ...editorProcedures,
  ...financeProcedures,
  ...organizerProcedures,
  ...profileProcedures,
  ...settingsProcedures,
});
