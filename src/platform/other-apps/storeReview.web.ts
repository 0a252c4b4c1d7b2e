/** A browser has no app store. */
export const isStoreReviewAvailable = async () => false;
export const requestStoreReview = async () => {};
