import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import type { ComponentProps } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { Pressable } from '../press/Pressable';
import { Colors } from '../tokens/colors';

export type SheetBackdropProps = Partial<ComponentProps<typeof BottomSheetBackdrop>>;

/** Dims what lies below an open sheet. A press sends the keyboard away, and the sheet unless it must stay. */
export function SheetBackdrop({
  pressBehavior = 'close',
  style,
  onPress,
  ...backdrop
}: SheetBackdropProps & BottomSheetBackdropProps) {
  const handlePress = () => {
    Keyboard.dismiss();
    onPress?.();
  };
  return (
    <BottomSheetBackdrop
      opacity={0.5}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      // Who hears the screen, or has a keyboard, leaves the sheet by Back, by a gesture or by Escape.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      accessibilityHint={null}
      {...backdrop}
      pressBehavior={pressBehavior}
      onPress={handlePress}
      style={[{ backgroundColor: Colors.black }, style]}
    >
      {/* With "none" the backdrop of @gorhom/bottom-sheet hears no press, but the keyboard has to go all the same. */}
      {pressBehavior === 'none' && (
        <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={handlePress} />
      )}
    </BottomSheetBackdrop>
  );
}
