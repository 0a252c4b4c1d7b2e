import { useNavigation } from 'expo-router';
import { useEffect, useState } from 'react';
import type { GroupFinancials } from '../data/useGetGroupForFinancials';

const WAIT_MS = 1000;

/** Prompts an organization that has sold nothing, and again whenever its record changes. */
export function useGettingStartedPrompt(isAskedFor: boolean, financials?: GroupFinancials) {
  const navigation = useNavigation();
  const [shouldShow, setShouldShow] = useState(false);

  useEffect(() => {
    if (!isAskedFor || !financials || financials.gmv) return;
    const timer = setTimeout(() => setShouldShow(navigation.isFocused()), WAIT_MS);
    return () => clearTimeout(timer);
  }, [isAskedFor, financials, navigation]);

  return { shouldShow, onClose: () => setShouldShow(false) };
}
