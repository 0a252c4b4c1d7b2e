import {
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  type BottomSheetHandleProps,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import { type FunctionComponent, type PropsWithChildren, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { VEXOBlurView } from '../layout/BlurView';
import { useKeyboardIsVisible } from '../layout/useKeyboardIsVisible';
import { usePlatform } from '../layout/usePlatform';
import { CustomBackdrop } from '../sheets/CustomBackdrop';
import { SheetCore, SheetHandle } from '../sheets/SheetCore';
import type { BottomSheetHandle } from '../sheets/sheetControl';
import { Colors, GlobalColors } from '../tokens/colors';
import { BorderRadius, Spacing } from '../tokens/measures';
import { ModalHeader } from './ModalHeader';
import { toSnapPoint } from './modalSnapPoints';

export interface ModalOptions extends PropsWithChildren {
  isOpen: boolean;
  /** May run twice for one close: after a header button, and when the sheet is gone. */
  onClose: () => void;
  header?: string;
  hideHeader?: boolean;
  onCancel?: () => void;
  onCancelText?: string;
  onCancelDisabled?: boolean;
  onDone?: () => void;
  onDoneText?: string;
  onDoneDisabled?: boolean;
  /** Without snap points the sheet is as high as its content. */
  snapPoints?: (number | string)[];
  /** Measures the content alone, for content that grows with the sheet. */
  autoScaleChildren?: boolean;
  closeButtonHidden?: boolean;
  enablePanDownToClose?: boolean;
  enableContentPanningGesture?: boolean;
  dismissOnTapOutside?: boolean;
  backdropComponent?: FunctionComponent<BottomSheetBackdropProps>;
  scrollEnabled?: boolean;
  noPadding?: boolean;
  noContainerBlur?: boolean;
  noContainerBorderRadius?: boolean;
  noContentBottomPadding?: boolean;
  noContainerBottomPadding?: boolean;
  blurTint?: 'dark' | 'light';
  blurIntensity?: number;
  backgroundStyle?: StyleProp<ViewStyle>;
  handleComponent?: FunctionComponent<BottomSheetHandleProps>;
  handleStyle?: StyleProp<ViewStyle>;
  handleIndicatorStyle?: StyleProp<ViewStyle>;
  /** What becomes of a sheet that is open already: "push" leaves it below this one. */
  stackBehavior?: 'replace' | 'push';
}

const KEYBOARD_LEAVES_IN = 500;
const CLOSE_BUTTON_HEIGHT = 60;

/** Presents the sheet while `isOpen`, and lets the keyboard go down before the sheet does. */
function useOpenState(isOpen: boolean) {
  const sheet = useRef<BottomSheetHandle>(null);
  const { isKeyboardVisible } = useKeyboardIsVisible();
  const isKeyboardUp = useEffectEvent(() => isKeyboardVisible);

  useEffect(() => {
    if (isOpen) {
      sheet.current?.present();
    } else if (isKeyboardUp()) {
      Keyboard.dismiss();
      sheet.current?.sleep();
      const timer = setTimeout(() => sheet.current?.forceClose(), KEYBOARD_LEAVES_IN);
      return () => clearTimeout(timer);
    } else {
      sheet.current?.forceClose();
    }
  }, [isOpen]);
  return sheet;
}

/** A frosted panel that rises over the whole app, opened and closed by the screen's `isOpen`. */
export function Modal({
  isOpen,
  onClose,
  children,
  header = '',
  hideHeader = false,
  onCancel,
  onCancelText = 'Cancel',
  onCancelDisabled = false,
  onDone,
  onDoneText = 'Done',
  onDoneDisabled = false,
  snapPoints,
  autoScaleChildren = false,
  closeButtonHidden = false,
  enablePanDownToClose = false,
  enableContentPanningGesture = true,
  dismissOnTapOutside = false,
  backdropComponent,
  scrollEnabled = false,
  noPadding = false,
  noContainerBlur = false,
  noContainerBorderRadius = false,
  blurTint = 'dark',
  blurIntensity = 75,
  backgroundStyle,
  handleComponent,
  handleStyle,
  handleIndicatorStyle,
  stackBehavior = 'replace',
}: ModalOptions) {
  const sheet = useOpenState(isOpen);
  const { isAndroid } = usePlatform();
  const [measuredHeight, setMeasuredHeight] = useState(400);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => setMeasuredHeight(nativeEvent.layout.height);
  const extraHeight = enablePanDownToClose || closeButtonHidden ? 0 : CLOSE_BUTTON_HEIGHT;
  const points = snapPoints ?? [measuredHeight + (autoScaleChildren ? extraHeight : 0)];

  const cancel = () => {
    onCancel?.();
    onClose();
  };
  const done = () => {
    onDone?.();
    onClose();
  };
  const close = () => sheet.current?.close();
  const canCancel = !hideHeader && !onCancelDisabled;
  const leave = canCancel ? cancel : enablePanDownToClose || dismissOnTapOutside ? close : undefined;

  const corners = noContainerBorderRadius ? styles.square : styles.round;
  const blur = { tint: blurTint, intensity: blurIntensity };
  const Panel = noContainerBlur ? View : VEXOBlurView.GlassMorphic;

  return (
    <SheetCore
      ref={sheet}
      onDismiss={onClose}
      onLeave={leave}
      snapPoints={points.map(toSnapPoint)}
      enableDynamicSizing={false}
      enablePanDownToClose={enablePanDownToClose}
      enableContentPanningGesture={enableContentPanningGesture}
      stackBehavior={stackBehavior}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      backdropComponent={
        backdropComponent ??
        ((props) => <CustomBackdrop {...props} onPress={dismissOnTapOutside ? close : undefined} />)
      }
      backgroundComponent={({ style }: BottomSheetBackgroundProps) => (
        <View style={[corners, style]}>
          {!noContainerBlur && (
            <VEXOBlurView.GlassMorphic {...blur} backgroundColorOpacity={0.7} style={[styles.frost, corners]} />
          )}
        </View>
      )}
      backgroundStyle={[styles.borderless, isAndroid && styles.opaque, backgroundStyle]}
      handleComponent={handleComponent ?? (handleStyle ? SheetHandle : null)}
      handleStyle={handleStyle}
      handleIndicatorStyle={handleIndicatorStyle ?? styles.clear}
      scope={(content) => content}
    >
      <ModalScrollHandler scrollEnabled={scrollEnabled}>
        <Panel {...blur} style={[styles.panel, corners, isAndroid && styles.opaque, backgroundStyle]}>
          <View onLayout={autoScaleChildren ? undefined : measure} style={snapPoints && styles.bounded}>
            {!hideHeader && (
              <ModalHeader
                title={header}
                titleColor={blurTint === 'light' ? Colors.black : Colors.white}
                cancel={{ text: onCancelText, disabled: onCancelDisabled, onPress: cancel }}
                done={{ text: onDoneText, disabled: onDoneDisabled, onPress: done }}
              />
            )}
            <View
              onLayout={autoScaleChildren ? measure : undefined}
              style={[snapPoints && styles.bounded, !noPadding && styles.padded]}
            >
              {children}
            </View>
          </View>
        </Panel>
      </ModalScrollHandler>
    </SheetCore>
  );
}

/** Lets a modal's content scroll. */
export const ModalScrollHandler = ({ scrollEnabled, children }: PropsWithChildren<{ scrollEnabled: boolean }>) =>
  scrollEnabled ? (
    <BottomSheetScrollView
      keyboardDismissMode="none"
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.filling}
    >
      {children}
    </BottomSheetScrollView>
  ) : (
    children
  );

const styles = StyleSheet.create({
  round: {
    borderTopLeftRadius: BorderRadius.M,
    borderTopRightRadius: BorderRadius.M,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  square: { borderRadius: 0 },
  frost: { ...StyleSheet.absoluteFill, borderWidth: 0 },
  borderless: { borderWidth: 0 },
  opaque: { backgroundColor: GlobalColors.background },
  panel: { flex: 1, borderWidth: 0, overflow: 'hidden' },
  filling: { flexGrow: 1 },
  // The content starts from its own height and grows or shrinks to that of the sheet.
  bounded: { flexGrow: 1, flexShrink: 1 },
  padded: { paddingHorizontal: Spacing.XXL },
  clear: { backgroundColor: Colors.opacityZero },
});
