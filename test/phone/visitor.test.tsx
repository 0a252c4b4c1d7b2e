import { drawEveryRouteFor } from './phone';

drawEveryRouteFor('a visitor');
