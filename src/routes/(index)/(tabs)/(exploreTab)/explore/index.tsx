export { ExplorePageWrapper as default } from '@/features/explore/ExplorePageWrapper';
