import { router } from '../../trpc';
import { organizerProcedures } from './organizer';

export const groupsRouter = router({
  ...organizerProcedures,
});
