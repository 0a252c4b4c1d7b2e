import { codeOnDemand } from '@/ui/foundation/loading/codeOnDemand';

/** The closing animation and its player. A last step calls this too, so that they are there in time. */
export const useExitAnimation = codeOnDemand(() => import('./ExitAnimation'));
