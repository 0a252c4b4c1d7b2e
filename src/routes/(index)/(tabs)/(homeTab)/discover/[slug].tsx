export { DiscoverPage as default } from '@/features/home/discoverPages';
