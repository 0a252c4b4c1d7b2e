import { Platform } from 'react-native';

/** For a family that loads when a text first uses it. Until then a browser would choose one with serifs. */
export const withFallback = (family: string) => (Platform.OS === 'web' ? `${family}, NHGText-Roman` : family);
