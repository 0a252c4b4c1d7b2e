import { router } from '../../trpc';
import { editorProcedures } from './editor';
import { organizerProcedures } from './organizer';
import { profileProcedures } from './profile';

export const groupsRouter = router({
  ...editorProcedures,
  ...organizerProcedures,
  ...profileProcedures,
});
