import { router } from '../../trpc';
import { pictureProcedures } from './pictures';

export const utilsRouter = router({
  ...pictureProcedures,
});
