export { Home as default } from '@/shell/start/Home';
