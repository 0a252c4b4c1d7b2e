export { BaseStack as default } from '@/shell/start/BaseStack';
