import { z } from 'zod';
import { ImageTypes } from '@/domain';
import { accountProcedure, router } from '../trpc';
import { openUpload } from '../world/pictures/pictures';

export const imagesRouter = router({
  getImageUploadIntent: accountProcedure
    .input(z.strictObject({ imageType: z.enum(ImageTypes) }))
    .mutation(({ ctx, input }) => openUpload(ctx.world, ctx.account._id, input.imageType)),
});
