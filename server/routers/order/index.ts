import { router } from '../../trpc';
import { approvalProcedures } from './approvals';
import { doorProcedures } from './door';
import { refundProcedures } from './refund';
import { transferProcedures } from './transfer';

export const orderRouter = router({
  ...doorProcedures,
  ...approvalProcedures,
  ...refundProcedures,
  ...transferProcedures,
});
