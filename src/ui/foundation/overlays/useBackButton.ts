import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** What the phone's own Back button does as long as this is on the screen. The latest to come has it. */
export function useBackButton(onBack: () => void) {
  const goBack = useEffectEvent(() => {
    onBack();
    return true;
  });
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => goBack());
    return () => subscription.remove();
  }, []);
}
