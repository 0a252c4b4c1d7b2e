import { type ReactNode, type Ref, useState } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { TextClassContext } from '../text/Text';
import { Pressable } from './Pressable';
import { usePressTimed } from './usePressScale';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** Heights shrink on wide windows, and grow with a label of several lines. Shared by buttons and chips. */
export const pressableSizes = {
  default: 'min-h-10 gap-2 px-4 py-2 sm:min-h-9',
  sm: 'min-h-9 gap-1.5 px-3 py-1 sm:min-h-8',
  lg: 'min-h-11 gap-2 px-6 py-2 sm:min-h-10',
};

export interface ClassPressableProps extends Omit<PressableProps, 'style' | 'children'> {
  ref?: Ref<View>;
  className?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

interface Props extends ClassPressableProps {
  /** Classes for the text inside. Phones have no `group-active:`, so they are asked for again on each press. */
  textClasses: (pressed: boolean) => string;
}

/** What the pressable controls of the class-name family are made of. */
export function ClassPressable({ textClasses, style, onPressIn, onPressOut, ...pressable }: Props) {
  const [pressed, setPressed] = useState(false);
  const scaling = usePressTimed();
  return (
    <TextClassContext value={textClasses(pressed)}>
      <AnimatedPressable
        role="button"
        {...pressable}
        style={[style, scaling.scaleAnimatedStyle]}
        onPressIn={(event) => {
          setPressed(true);
          scaling.onPressIn();
          onPressIn?.(event);
        }}
        onPressOut={(event) => {
          setPressed(false);
          scaling.onPressOut();
          onPressOut?.(event);
        }}
      />
    </TextClassContext>
  );
}
