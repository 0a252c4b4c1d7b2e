import { useNavigation } from 'expo-router';
import { useEffect } from 'react';
import { type FeatureFlagScope, useVexoFeatureFlagContext } from './VexoFeatureFlagContext';

let isAnswered = false;

/**
 * Evaluates gates for this organization and event whenever the calling screen has the focus.
 * Screens within each other gain it in one go, the innermost first, and it knows best.
 */
export function useFeatureFlagFocusListener({ groupId, eventId }: FeatureFlagScope) {
  const navigation = useNavigation();
  const { setFeatureFlagState } = useVexoFeatureFlagContext();

  useEffect(() => {
    function report() {
      if (isAnswered) return;
      isAnswered = true;
      Promise.resolve().then(() => {
        isAnswered = false;
      });
      setFeatureFlagState({ groupId, eventId });
    }
    if (navigation.isFocused()) report();
    return navigation.addListener('focus', report);
  }, [navigation, groupId, eventId, setFeatureFlagState]);
}
