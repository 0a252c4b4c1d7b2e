export { WaitlistOfferPage as default } from '@/features/waitlist/WaitlistOfferPage';
