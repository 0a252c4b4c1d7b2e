export { ExploreTabStack as default } from '@/features/explore/ExploreTabStack';
