import { createContext, use } from 'react';
import { useOwnParams } from '../navigation/useOwnParams';

/** For what belongs to a screen but is drawn outside of it, where the router knows no parameters. */
export const ScreenParamsContext = createContext<object | undefined>(undefined);

/** The parameters of the calling screen, also from inside one of its sheets. */
export function useScreenParams(): object {
  const own = useOwnParams();
  return use(ScreenParamsContext) ?? own;
}
