export { EventPage as EventPageAtUrl } from './page/EventPage';
