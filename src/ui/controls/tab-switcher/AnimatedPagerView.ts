import Animated from 'react-native-reanimated';
import { PagerView } from '@/platform/views/pager';

/** Pages side by side, to be swiped. Takes event handlers that run on the UI thread. */
export const AnimatedPagerView = Animated.createAnimatedComponent(PagerView);
