import { z } from 'zod';
import { ImageTypes } from '@/domain';
import { publicProcedure, router } from '../trpc';
import { openUpload } from '../world/pictures/uploads';

export const imagesRouter = router({
  getImageUploadIntent: publicProcedure
    .input(z.strictObject({ imageType: z.enum(ImageTypes) }))
    .mutation(({ ctx: { world, viewer }, input }) =>
      openUpload(world, viewer?.type === 'account' ? viewer.account._id : undefined, input.imageType),
    ),
});
