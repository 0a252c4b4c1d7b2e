import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** What the phone's own Back button does as long as this is on the screen and listens. The latest to come has it. */
export function useBackButton(onBack: () => void, isListening = true) {
  const goBack = useEffectEvent(() => {
    onBack();
    return true;
  });
  useEffect(() => {
    if (!isListening) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => goBack());
    return () => subscription.remove();
  }, [isListening]);
}
