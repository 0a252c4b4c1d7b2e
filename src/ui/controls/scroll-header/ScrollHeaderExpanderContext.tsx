import { createContext, type PropsWithChildren, useContext } from 'react';
import { type ScrollHeaderExpanderState, useScrollHeaderExpanderState } from './useScrollHeaderExpanderState';

const ScrollHeaderExpanderContext = createContext<ScrollHeaderExpanderState | null>(null);

/** Goes around a screen's collapsing header and the content that moves it. */
export const ScrollHeaderExpanderContextProvider = ({ children }: PropsWithChildren) => (
  <ScrollHeaderExpanderContext value={useScrollHeaderExpanderState()}>{children}</ScrollHeaderExpanderContext>
);

export function useScrollHeaderExpander() {
  const state = useContext(ScrollHeaderExpanderContext);
  if (!state) throw new Error('useHomeTabScrollView must be used within HomeTabScrollViewProvider');
  return state;
}
