import { setStringAsync } from 'expo-clipboard';
import type { ShareContent } from 'react-native';
import type { ShareResult } from './share';

export async function share({ message, title, url }: ShareContent & { url?: string }): Promise<ShareResult> {
  if (!globalThis.navigator?.share) {
    await setStringAsync(url || message || '');
    return { action: 'copiedAction' };
  }
  try {
    await navigator.share({ text: message, title, url });
    return { action: 'sharedAction' };
  } catch (error) {
    if ((error as Error).name === 'AbortError') return { action: 'dismissedAction' };
    throw error;
  }
}
