export { Layout as default } from '@/shell/start/tabs/Layout';
