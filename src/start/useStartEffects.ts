import { Image } from 'expo-image';
import * as SystemUI from 'expo-system-ui';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { endChatWithSession } from '@/services/support/chatSession';
import { captureException, captureWarning } from '@/services/telemetry/sentry';
import { useRudderStack } from '@/services/telemetry/useRudderStack';
import { GlobalColors } from '@/ui/foundation/tokens/colors';

async function freeMemory() {
  captureWarning('App received memory warning from OS');
  try {
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
  } catch (error) {
    captureException(error, { tags: { context: 'memory_warning_cache_clear' } });
  }
}

/** What runs once, after the root has mounted. */
export function useStartEffects() {
  const { initializeRudderStack } = useRudderStack();
  useEffect(endChatWithSession, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for the life of the app
  useEffect(() => {
    initializeRudderStack?.();
    SystemUI.setBackgroundColorAsync(GlobalColors.background);
    const subscription = AppState.addEventListener('memoryWarning', freeMemory);
    // A browser gives no memory warnings, and no subscription.
    return () => subscription?.remove();
  }, []);
}
