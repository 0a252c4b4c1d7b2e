import { Linking, Platform } from 'react-native';
import Share, { Social } from 'react-native-share';
import { settings } from '../device/settings';

const isAndroid = Platform.OS === 'android';

const meta = () => ({ appId: settings.metaAppId });

/** Hands a picture straight to another app. */
export const directShare: Record<'toInstagram' | 'toFacebook' | 'toSnapchat', (picture: string) => Promise<unknown>> = {
  toInstagram: (picture: string) =>
    Share.shareSingle(
      isAndroid
        ? { ...meta(), social: Social.Instagram, url: picture, type: 'image/jpeg', forceDialog: true }
        : { ...meta(), social: Social.InstagramStories, backgroundImage: picture },
    ),
  toFacebook: (picture: string) =>
    Share.shareSingle({ ...meta(), social: Social.FacebookStories, backgroundImage: picture }),
  toSnapchat: (picture: string) => Share.shareSingle({ social: Social.Snapchat, url: picture }),
};

/** Whether this phone has the app, and it takes pictures from this build. Meta's apps want to know who hands them over. */
export async function takesPictures(app: 'instagram' | 'facebook' | 'snapchat') {
  if (app === 'snapchat') return Linking.canOpenURL('snapchat://');
  if (app === 'instagram' && isAndroid) return (await Share.isPackageInstalled('com.instagram.android')).isInstalled;
  return !!settings.metaAppId && Linking.canOpenURL(app === 'facebook' ? 'fb://' : 'instagram-stories://');
}
