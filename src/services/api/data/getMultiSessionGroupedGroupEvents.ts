export { groupEventsByMultiSessionEvent as getMultiSessionGroupedGroupEvents } from '@/domain';
