import { publicProcedure, router } from '../trpc';
import { listCategories } from '../world/home/categories';

export const categoriesRouter = router({
  list: publicProcedure.query(({ ctx }) => ({ categories: listCategories(ctx.world) })),
});
