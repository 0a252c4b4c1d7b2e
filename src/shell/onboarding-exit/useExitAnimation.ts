import { codeOnDemand } from '@/ui/foundation/loading/codeOnDemand';

/** The closing animation and its player. The last steps of onboarding call this as well, to load them in time. */
export const useExitAnimation = codeOnDemand(() => import('./ExitAnimation'));
