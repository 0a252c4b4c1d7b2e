import { drawEveryRouteFor } from './phone';

drawEveryRouteFor('an attendee');
