export { Root as default } from '@/shell/start/Root';
