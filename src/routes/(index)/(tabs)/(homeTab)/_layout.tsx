export { HomeTabStack as default, unstable_settings } from '@/features/home/HomeTabStack';
