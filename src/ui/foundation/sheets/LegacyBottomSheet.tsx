import BottomSheet, { type BottomSheetProps } from '@gorhom/bottom-sheet';
import { useIsFocused } from 'expo-router';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusScope } from '../overlays/FocusScope';
import { Colors } from '../tokens/colors';
import { SheetBackdrop } from './SheetBackdrop';
import { SheetBackground } from './SheetCore';
import { SHEET_SPRING } from './sheetSpring';

interface LegacyBottomSheetProps extends BottomSheetProps {
  isOpen: boolean;
  dismissOnTapOutside?: boolean;
}

const DefaultHandleComponent = () => (
  <View style={styles.handle}>
    <View style={styles.bar} />
  </View>
);

/** A sheet that is drawn where it stands in the screen, opened and closed by a boolean. */
export function LegacyBottomSheet({ isOpen, dismissOnTapOutside = false, children, ...sheet }: LegacyBottomSheetProps) {
  const ref = useRef<BottomSheet>(null);
  // Below another screen the sheet stays open, but the Back button and the keys belong to that screen.
  const isInFront = useIsFocused() && isOpen;
  const canLeave = dismissOnTapOutside || sheet.enablePanDownToClose;

  useEffect(() => {
    if (isOpen) ref.current?.expand();
    else ref.current?.close();
  }, [isOpen]);

  return (
    <BottomSheet
      ref={ref}
      index={isOpen ? 0 : -1}
      enableDynamicSizing={false}
      animationConfigs={SHEET_SPRING}
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      backgroundComponent={SheetBackground}
      handleComponent={sheet.enablePanDownToClose ? DefaultHandleComponent : null}
      backdropComponent={(props) => <SheetBackdrop {...props} pressBehavior={dismissOnTapOutside ? 'close' : 'none'} />}
      {...sheet}
    >
      {isInFront && <FocusScope onLeave={canLeave ? () => ref.current?.close() : undefined} />}
      {children}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  handle: { height: 30, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 40, height: 4, borderRadius: 2, backgroundColor: Colors.grey },
});
