export { EventPage as EventPageAtShortUrl } from './page/EventPage';
