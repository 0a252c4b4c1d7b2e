import { createHmac } from 'node:crypto';
import { accountProcedure, router } from '../trpc';
import { Refusal } from '../world/refusal';

export const intercomRouter = router({
  getIdentityVerification: accountProcedure.query(({ ctx: { account, intercomSecret } }) => {
    if (!intercomSecret) throw new Refusal('NOT_FOUND', 'The support chat is not set up.');
    return { hash: createHmac('sha256', intercomSecret).update(account._id).digest('hex'), userId: account._id };
  }),
});
