export { Root as default } from '@/start/Root';
