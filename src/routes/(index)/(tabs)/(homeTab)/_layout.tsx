export { HomeTabStack as default } from '@/features/home/HomeTabStack';
