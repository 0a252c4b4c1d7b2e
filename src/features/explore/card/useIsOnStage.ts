import { useIsFocused } from 'expo-router';
import type { ExploreCardProps } from './cardProps';

/** Whether somebody sees this card. Each visited tab keeps a card "in viewport", and only one may be heard. */
export function useIsOnStage({ inViewport, isActiveTab }: Pick<ExploreCardProps, 'inViewport' | 'isActiveTab'>) {
  return useIsFocused() && inViewport && isActiveTab;
}
