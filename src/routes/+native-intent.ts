export { redirectSystemPath } from '@/start/redirectSystemPath';
