import { router } from '../../trpc';
import { approvalProcedures } from './approvals';
import { refundProcedures } from './refund';
import { transferProcedures } from './transfer';

export const orderRouter = router({
  ...approvalProcedures,
  ...refundProcedures,
  ...transferProcedures,
});
