import { router } from '../../trpc';
import { doorProcedures } from './door';
import { editorProcedures } from './editor';
import { organizerProcedures } from './organizer';
import { profileProcedures } from './profile';

export const groupsRouter = router({
  ...doorProcedures,
  ...editorProcedures,
  ...organizerProcedures,
  ...profileProcedures,
});
