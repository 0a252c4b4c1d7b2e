export { Layout as default } from '@/start/tabs/Layout';
