import { Linking } from 'react-native';

/** Opens an "sms:" or "mailto:" link in the phone's own app for it. False on a phone that has none. */
export async function compose(link: string) {
  if (!(await Linking.canOpenURL(link))) return false;
  await Linking.openURL(link);
  return true;
}
