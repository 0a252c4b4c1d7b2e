import { router } from '../../trpc';
import { accountProcedures } from './account';
import { orderProcedures } from './orders';

export const accountsRouter = router({
  ...accountProcedures,
  ...orderProcedures,
});
