import { applicationId } from 'expo-application';
import { Linking } from 'react-native';

/** Where Spotify sends its answer. */
export const buildSpotifyRedirectUri = (path: string) => `${applicationId}://${path}`;

export const hasSpotifyApp = (): Promise<boolean> => Linking.canOpenURL('spotify://').catch(() => false);
