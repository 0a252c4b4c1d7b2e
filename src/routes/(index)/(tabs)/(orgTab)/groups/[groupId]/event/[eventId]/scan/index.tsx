export { Scan as default } from '@/features/scanner/Scan';
