export { MultiSessionEventPage_url as default } from '@/features/series/MultiSessionEventPage';
