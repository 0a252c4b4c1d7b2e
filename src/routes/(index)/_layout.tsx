export { BaseStack as default } from '@/start/BaseStack';
