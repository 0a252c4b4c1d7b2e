/*
 * Merges three sets of procedures into one flat router, so their names must differ: a later set
 * would replace an earlier one's.
 */
import { router } from '../../trpc';
import { editorProcedures } from './editor';
import { pictureProcedures } from './pictures';
import { pushProcedures } from './pushes';

export const utilsRouter = router({
  ...editorProcedures,
  ...pictureProcedures,
  ...pushProcedures,
});
