export { DiscoverForYouPage as default } from '@/features/home/discoverPages';
