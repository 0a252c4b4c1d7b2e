import {
  type ComponentType,
  createContext,
  type PropsWithChildren,
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useId,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
// biome-ignore lint/style/noRestrictedImports: it stands in for a library, below the app
import { Pressable, ScrollView, type ScrollViewProps, View } from 'react-native';

const still = (value: unknown) => ({ value, get: () => value, set() {}, modify() {} });
const stay = () => {};

interface SheetProps extends PropsWithChildren {
  ref?: Ref<unknown>;
  index?: number;
  snapPoints?: unknown[];
  stackBehavior?: 'push' | 'switch' | 'replace';
  backdropComponent?: ComponentType<object> | null;
  footerComponent?: ComponentType<object>;
  onAnimate?: (fromIndex: number, toIndex: number) => void;
  onChange?: (index: number) => void;
  onDismiss?: () => void;
  onClose?: () => void;
}

const SheetContext = createContext({ close: stay });
const HostContext = createContext<((key: string, sheet: ReactNode) => void) | null>(null);

/** Sheets are drawn here, as on a phone: contexts that stand further in don't reach them. */
export function BottomSheetModalProvider({ children }: PropsWithChildren) {
  const [sheets, setSheets] = useState<Record<string, ReactNode>>({});
  const [show] = useState(() => (key: string, sheet: ReactNode) => setSheets((all) => ({ ...all, [key]: sheet })));
  return (
    <HostContext value={show}>
      {children}
      {Object.entries(sheets).map(([key, sheet]) => (
        <View key={key}>{sheet}</View>
      ))}
    </HostContext>
  );
}

const SheetBody = ({ close, backdropComponent: Backdrop, footerComponent: Footer, children }: SheetBodyProps) => (
  <SheetContext value={{ close }}>
    {Backdrop && <Backdrop {...{ animatedIndex: still(0), animatedPosition: still(0), style: {} }} />}
    {children}
    {Footer && <Footer {...{ animatedFooterPosition: still(0) }} />}
  </SheetContext>
);

type SheetBodyProps = SheetProps & { close: () => void };

/** The open sheets, the topmost last. */
const stack: { dismiss: () => void }[] = [];

/** Its content exists only while the sheet is open. */
export function BottomSheetModal(props: SheetProps) {
  const show = useContext(HostContext);
  if (!show) throw new Error("'BottomSheetModalInternalContext' cannot be null!");
  const key = useId();
  const [isOpen, setOpen] = useState(false);
  const latest = useRef(props);
  latest.current = props;

  const [sheet] = useState(() => {
    const dismiss = () => {
      const place = stack.indexOf(own);
      if (place < 0) return;
      stack.splice(place, 1);
      setOpen(false);
      latest.current.onAnimate?.(0, -1);
      latest.current.onChange?.(-1);
      latest.current.onDismiss?.();
    };
    const present = () => {
      if (stack.includes(own)) return;
      const { index = 0, stackBehavior = 'switch' } = latest.current;
      if (stackBehavior !== 'push') stack.at(-1)?.dismiss();
      stack.push(own);
      setOpen(true);
      latest.current.onAnimate?.(-1, index);
      latest.current.onChange?.(index);
    };
    const own = { present, dismiss, close: dismiss, forceClose: dismiss };
    return { ...own, snapToIndex: stay, snapToPosition: stay, expand: stay, collapse: stay };
  });
  useImperativeHandle(props.ref, () => sheet, [sheet]);

  useEffect(() => {
    show(key, isOpen && <SheetBody {...props} close={sheet.dismiss} />);
  });
  useEffect(
    () => () => {
      sheet.dismiss();
      show(key, null);
    },
    [sheet, show, key],
  );
  return null;
}

/** The sheet that stands in the screen. Closed, it is still there, but nobody sees it. */
export default function BottomSheet(props: SheetProps) {
  const { ref, snapPoints = [0], onChange, onClose } = props;
  const [index, setIndex] = useState(props.index ?? 0);
  const move = (next: number) => {
    if (next === index) return;
    setIndex(next);
    onChange?.(next);
    if (next === -1) onClose?.();
  };
  const close = () => move(-1);
  useImperativeHandle(ref, () => ({
    snapToIndex: move,
    snapToPosition: stay,
    expand: () => move(snapPoints.length - 1),
    collapse: () => move(0),
    close,
    forceClose: close,
  }));
  return (
    <View style={{ display: index < 0 ? 'none' : 'flex' }}>
      <SheetBody {...props} close={close} />
    </View>
  );
}

interface BackdropProps extends PropsWithChildren {
  pressBehavior?: 'none' | 'close' | 'collapse' | number;
  onPress?: () => void;
}

export function BottomSheetBackdrop({ pressBehavior = 'close', onPress, children }: BackdropProps) {
  const { close } = useContext(SheetContext);
  const press = () => {
    onPress?.();
    if (pressBehavior === 'close') close();
  };
  return (
    <Pressable aria-label="Bottom sheet backdrop" onPress={pressBehavior === 'none' ? undefined : press}>
      {children}
    </Pressable>
  );
}

export const BottomSheetFooter = View;
export const BottomSheetHandle = View;
export const BottomSheetFooterContainer = ({ footerComponent: Footer }: { footerComponent: ComponentType<object> }) => (
  <Footer {...{ animatedFooterPosition: still(0) }} />
);

export const useBottomSheetModal = () => ({
  dismiss: () => stack.at(-1)?.dismiss(),
  dismissAll: () => {
    for (const sheet of [...stack].reverse()) sheet.dismiss();
  },
});

export const useBottomSheetScrollableCreator = () => (props: ScrollViewProps) => <ScrollView {...props} />;

export const useBottomSheetInternal = () => ({
  animatedLayoutState: still({ footerHeight: 0 }),
  animatedScrollableState: still({}),
  animatedKeyboardState: still({}),
});
