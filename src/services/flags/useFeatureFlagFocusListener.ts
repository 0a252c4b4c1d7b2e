import { useNavigation } from 'expo-router';
import { useEffect } from 'react';
import { type FeatureFlagScope, useVexoFeatureFlagContext } from './VexoFeatureFlagContext';

let isAnswered = false;

/**
 * Evaluates gates for this organization and event whenever the calling screen has the focus.
 * Nested screens gain it together, the innermost first: only that one counts.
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
