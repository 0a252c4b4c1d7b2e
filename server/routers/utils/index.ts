import { router } from '../../trpc';
import { editorProcedures } from './editor';
import { pictureProcedures } from './pictures';

export const utilsRouter = router({
  ...editorProcedures,
  ...pictureProcedures,
});
