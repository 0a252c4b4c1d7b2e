import { getStringAsync, setStringAsync } from 'expo-clipboard';
import { type ShowToast, shareOrCopy } from '@/ui/controls/links/shareOrCopy';

/** Settles when the clipboard holds the text. */
export async function copyToClipboard(text: string) {
  if (!(await setStringAsync(text))) throw new Error('The clipboard refused the text');
}

export const pasteFromClipboard = () => getStringAsync();

export async function copyWithToast(text: string, showToast: ShowToast, subtitle?: string) {
  try {
    await copyToClipboard(text);
    showToast({ title: 'Copied to clipboard', subtitle, type: 'info' });
  } catch {
    showToast({ title: 'There was a problem copying', type: 'error' });
  }
}

export async function shareWithToast(message: string, showToast: ShowToast) {
  try {
    await shareOrCopy({ message }, showToast);
  } catch {
    showToast({ title: 'There was a problem sharing', type: 'error' });
  }
}
