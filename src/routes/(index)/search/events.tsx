export { SearchEvents as default } from '@/features/search/searchRoutes';
