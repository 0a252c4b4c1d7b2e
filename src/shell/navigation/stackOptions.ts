import type { NativeStackNavigationOptions } from 'expo-router';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';

export type StackOptions = NativeStackNavigationOptions;

// The browser's header puts its buttons at the very edge of the screen. Phones keep them off it, and ignore these.
const headerInsets = { headerLeftContainerStyle: { paddingLeft: 8 }, headerRightContainerStyle: { paddingRight: 8 } };

/** Presets to combine for a stack: where two of them set the same option, the later one wins. */
export const stackOptions = {
  default: {
    ...headerInsets,
    headerShown: true,
    headerTransparent: true,
    headerBackVisible: false,
    headerTitle: '',
    headerTitleAlign: 'center',
    headerTitleStyle: { color: Colors.greyLight },
    animation: 'simple_push',
    contentStyle: { backgroundColor: GlobalColors.background },
    fullScreenGestureEnabled: false,
  },
  noHeader: { headerShown: false },
  noAnimation: { animation: 'none' },
  defaultAnimation: { animation: 'default' },
  fadeAnimation: { animation: 'fade' },
  transparent: { contentStyle: { backgroundColor: 'transparent' } },
} satisfies Record<string, StackOptions>;
