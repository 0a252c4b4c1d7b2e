import { View, type ViewProps } from 'react-native';

/** Takes the presses around its children, where the page below can't be seen. */
export const PressShield = (view: ViewProps) => <View collapsable={false} {...view} />;
