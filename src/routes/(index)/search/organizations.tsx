export { SearchOrganizations as default } from '@/features/search/searchRoutes';
