import { router } from '../../trpc';
import { editorProcedures } from './editor';
import { guestlistProcedures } from './guestlist';
import { organizerProcedures } from './organizer';
import { pageProcedures } from './page';
import { playlistProcedures } from './playlists';

export const eventsRouter = router({
  ...pageProcedures,
  ...guestlistProcedures,
  ...organizerProcedures,
  ...editorProcedures,
  ...playlistProcedures,
});
