import { router } from '../../trpc';
import { doorProcedures } from './door';
import { editorProcedures } from './editor';
import { exploreProcedures } from './explore';
import { guestlistProcedures } from './guestlist';
import { homeProcedures } from './home';
import { organizerProcedures } from './organizer';
import { pageProcedures } from './page';

export const eventsRouter = router({
  ...doorProcedures,
  ...pageProcedures,
  ...guestlistProcedures,
  ...organizerProcedures,
  ...editorProcedures,
  ...exploreProcedures,
  ...homeProcedures,
});
