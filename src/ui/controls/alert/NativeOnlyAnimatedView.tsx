import Animated from 'react-native-reanimated';

/** A view that can fade in when it comes and fade out when it goes. */
export const NativeOnlyAnimatedView = Animated.View;
