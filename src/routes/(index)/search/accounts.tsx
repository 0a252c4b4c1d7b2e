export { SearchAccounts as default } from '@/features/search/searchRoutes';
