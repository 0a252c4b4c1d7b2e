import { share } from '@/platform/other-apps/share';
import type { useToast } from '@/ui/foundation/overlays/Toast';

export type ShowToast = ReturnType<typeof useToast>['showToast'];

/** Where there is no share sheet the content goes into the clipboard, which nobody would see without a toast. */
export async function shareOrCopy(content: Parameters<typeof share>[0], showToast: ShowToast) {
  const result = await share(content);
  if (result.action === 'copiedAction') showToast({ type: 'info', title: 'Copied to clipboard' });
  return result;
}
