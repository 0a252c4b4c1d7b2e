export { groupEventsByMultiSessionEvent as getMultiSessionGroupedGroupEvents } from '@/domain/events/series';
