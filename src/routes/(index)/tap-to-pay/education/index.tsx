export { TapToPayEducationPage as default } from '@/features/door-sales/TapToPayEducationPage';
