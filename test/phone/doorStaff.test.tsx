import { drawEveryRouteFor } from './phone';

drawEveryRouteFor('door staff');
