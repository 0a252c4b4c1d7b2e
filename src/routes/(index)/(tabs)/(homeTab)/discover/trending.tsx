export { DiscoverTrendingPage as default } from '@/features/home/discoverPages';
