export { Home as default } from '@/start/Home';
