import { z } from 'zod';
import { booleanText } from '../booleanText';
import { readStrictly, useRouteParams } from '../routeParams';

const read = readStrictly(
  z.object({
    receiptId: z.string(),
    eventUrl: z.string().optional(),
    isUsingShortLink: booleanText('isUsingShortLink'),
  }),
  'Invalid receipt page search params',
);

export const useReceiptPageSearchParams = () => useRouteParams(read);
