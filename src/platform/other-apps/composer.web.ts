import { alert } from '../dialogs/alert.web';

/** Few browsers have an app for messages, and none says whether it has. So the message is shown first. */
export async function compose(link: string) {
  const { protocol, pathname: recipient, searchParams } = new URL(link);
  const message = [searchParams.get('subject'), searchParams.get('body')].filter(Boolean).join('\n\n');
  alert(`${protocol === 'sms:' ? 'Text message' : 'Mail'} to ${recipient}`, message, [
    { text: 'Close', style: 'cancel' },
    // React Native's `Linking` would leave an empty tab behind.
    { text: 'Open in app', onPress: () => location.assign(link) },
  ]);
  return true;
}
