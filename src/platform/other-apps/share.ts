import { Platform, Share, type ShareContent, type ShareOptions } from 'react-native';

/** "copiedAction": there was no share sheet, and the link is in the clipboard instead. */
export type ShareResult = { action: 'sharedAction' | 'dismissedAction' | 'copiedAction'; activityType?: string | null };

export function share(content: ShareContent, options?: ShareOptions): Promise<ShareResult> {
  // Android's share sheet knows no url, so the link is the message.
  const shared = Platform.OS === 'android' && 'url' in content ? { ...content, message: content.url ?? '' } : content;
  return Share.share(shared as ShareContent, options) as Promise<ShareResult>;
}
