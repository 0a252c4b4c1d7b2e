export { Unmatched as default } from '@/start/Unmatched';
