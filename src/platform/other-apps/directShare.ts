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

export const hasApp = (scheme: 'fb' | 'snapchat') => Linking.canOpenURL(`${scheme}://`);
