import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Where a picture header's controls start. Without a status bar they would touch the window's edge. */
export const useHeaderTop = () => Math.max(useSafeAreaInsets().top, 12);
