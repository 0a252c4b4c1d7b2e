import { drawEveryRouteFor } from './phone';

drawEveryRouteFor('an organizer');
