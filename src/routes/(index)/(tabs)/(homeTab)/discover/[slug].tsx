export { DiscoverPage as default } from '@/features/home/DiscoverPage';
