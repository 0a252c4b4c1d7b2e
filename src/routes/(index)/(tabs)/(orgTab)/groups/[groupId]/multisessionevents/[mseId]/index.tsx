export { MultiSessionEventOverview as default } from '@/features/series/MultiSessionEventOverview';
