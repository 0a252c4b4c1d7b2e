/*
 * Merges both sets of procedures into one router; if a name occurred in both, the one from
 * followProcedures would win.
 */
import { router } from '../../trpc';
import { contactProcedures } from './contacts';
import { followProcedures } from './follows';

export const socialRouter = router({
  ...contactProcedures,
  ...followProcedures,
});
