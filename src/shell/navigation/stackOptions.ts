import type { NativeStackNavigationOptions } from 'expo-router';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';

export type StackOptions = NativeStackNavigationOptions;

// A phone's own header keeps its buttons off the screen's edges and ignores these; the browser's has to be told.
const headerInsets = { headerLeftContainerStyle: { paddingLeft: 8 }, headerRightContainerStyle: { paddingRight: 8 } };

/** What stacks are made of: a later preset of a combination replaces an earlier one's setting. */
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
