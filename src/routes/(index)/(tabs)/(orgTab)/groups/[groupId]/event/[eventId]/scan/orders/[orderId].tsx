export { IndividualOrderPageInStack as default } from '@/features/scanner/IndividualOrderPageInStack';
