import {
  type BottomSheetBackgroundProps,
  BottomSheetFooterContainer,
  type BottomSheetFooterProps,
  type BottomSheetHandleProps,
  BottomSheetModal,
  type BottomSheetModalProps,
  BottomSheetHandle as LibraryHandle,
} from '@gorhom/bottom-sheet';
import { NavigationContext } from 'expo-router/react-navigation';
import {
  type ContextType,
  createContext,
  type PropsWithChildren,
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenParamsContext, useScreenParams } from '@/services/telemetry/screenParams';
import { FocusScope } from '../overlays/FocusScope';
import { useReaderLayer } from '../overlays/readerLayers';
import { useBrowserBack } from '../overlays/useBrowserBack';
import { DoubleTapGuard, PressCover } from '../press/DoubleTapGuard';
import { type BottomSheetHandle, createSheetControl, type SheetControl } from './sheetControl';
import { SHEET_SPRING } from './sheetSpring';
import { withRoomForContent } from './withRoomForContent';

type DrawFooter = (props: BottomSheetFooterProps) => ReactNode;

type HandledHere = 'ref' | 'children' | 'footerComponent' | 'onChange' | 'enableDismissOnClose';

export interface SheetCoreProps extends Omit<BottomSheetModalProps, HandledHere> {
  ref?: Ref<BottomSheetHandle>;
  children?: ReactNode;
  /** Pinned to the bottom of the sheet. Written in place it keeps its state when the screen draws again. */
  footerComponent?: DrawFooter;
  /** The snap point at which the sheet has come to rest; -1 once for every close. */
  onChange?: (index: number) => void;
  /** Called for Escape and for the phone's Back button. Without it the sheet ignores both. */
  onLeave?: () => void;
  /** Goes around content and footer: contexts of the screen don't reach the sheet, which is drawn elsewhere. */
  scope: (content: ReactNode) => ReactNode;
}

const FooterContext = createContext<DrawFooter | undefined>(undefined);
const Footer = (props: BottomSheetFooterProps) => useContext(FooterContext)?.(props);

const SheetContainer = ({ children }: PropsWithChildren) => (
  <View role="dialog" aria-modal {...useReaderLayer()} collapsable={false} style={styles.container}>
    {children}
    <DoubleTapGuard />
  </View>
);

/** @gorhom/bottom-sheet draws nothing anew in a sheet that closes, so this listens for itself. Its footer lies at 9999. */
const ClosingCover = ({ subscribe, isLeaving }: Pick<SheetControl, 'subscribe' | 'isLeaving'>) =>
  useSyncExternalStore(subscribe, isLeaving) && <PressCover zIndex={10_000} />;

type LeavingProps = { screen?: ContextType<typeof NavigationContext>; onLeave?: () => void };

/** A page in a tab outlives a browser's Back, and its sheet would lie over the next page. */
function LeaveWithPage({ screen, onLeave }: LeavingProps) {
  const check = useRef<ReturnType<typeof setTimeout>>(undefined);
  useBrowserBack(() => {
    check.current = setTimeout(() => screen?.isFocused() === false && onLeave?.());
  });
  // With a page that has gone its sheet has gone too, and must not lead back once more.
  useEffect(() => () => clearTimeout(check.current), []);
  return null;
}

// @gorhom/bottom-sheet's own background and handle introduce themselves to screen readers as sliders.
export const SheetBackground = ({ style }: BottomSheetBackgroundProps) => <View style={[styles.background, style]} />;
export const SheetHandle = (props: BottomSheetHandleProps) => (
  <LibraryHandle
    {...props}
    accessible={false}
    accessibilityRole={null}
    accessibilityLabel={null}
    accessibilityHint={null}
  />
);

/** The sheet that every modal sheet of the app is made of. */
export function SheetCore({
  ref,
  children,
  footerComponent,
  onLeave,
  scope,
  onAnimate,
  onChange,
  onDismiss,
  ...sheet
}: SheetCoreProps) {
  const modal = useRef<BottomSheetModal>(null);
  const [control] = useState(() => createSheetControl(modal));
  useImperativeHandle(ref, () => control.handle, [control]);
  // An effect without layout would come too late: the modal's own reference has gone by then.
  useLayoutEffect(() => control.unmounts, [control]);
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const screenParams = useScreenParams();
  const screen = useContext(NavigationContext);

  return (
    <BottomSheetModal
      topInset={top}
      animationConfigs={SHEET_SPRING}
      // An accessible sheet would hide what it holds from screen readers.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      containerComponent={SheetContainer}
      backgroundComponent={SheetBackground}
      handleComponent={SheetHandle}
      {...sheet}
      snapPoints={withRoomForContent(sheet.snapPoints, height)}
      ref={modal}
      onAnimate={(fromIndex, toIndex, ...positions) => {
        control.animates(toIndex);
        onAnimate?.(fromIndex, toIndex, ...positions);
      }}
      onChange={(index) => {
        if (index === -1) return;
        control.rests();
        onChange?.(index);
      }}
      // `onChange` gets its -1 here: the library's own one doesn't come when a sheet is sent back on its way up.
      onDismiss={() => {
        if (!control.dismissed()) return;
        onChange?.(-1);
        onDismiss?.();
      }}
    >
      <FocusScope onLeave={onLeave} />
      <LeaveWithPage screen={screen} onLeave={onLeave} />
      <ScreenParamsContext value={screenParams}>
        {scope(
          <FooterContext value={footerComponent}>
            {children}
            {footerComponent && <BottomSheetFooterContainer footerComponent={Footer} />}
            <ClosingCover subscribe={control.subscribe} isLeaving={control.isLeaving} />
          </FooterContext>,
        )}
      </ScreenParamsContext>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  container: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  background: { borderRadius: 15, pointerEvents: 'none' },
});
