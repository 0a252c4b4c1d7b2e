export { pluralize } from '@/domain';
