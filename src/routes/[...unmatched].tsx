export { Unmatched as default } from '@/shell/start/Unmatched';
