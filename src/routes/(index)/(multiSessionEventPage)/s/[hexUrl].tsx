export { MultiSessionEventPage_hexUrl as default } from '@/features/series/MultiSessionEventPage';
