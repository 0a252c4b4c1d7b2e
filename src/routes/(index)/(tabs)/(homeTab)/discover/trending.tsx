export { DiscoverTrendingPage as default } from '@/features/home/DiscoverTrendingPage';
