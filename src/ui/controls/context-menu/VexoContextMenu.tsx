import type { MenuAction, MenuComponentRef } from '@expo/ui/community/menu';
import { cloneElement, type ReactElement, type SyntheticEvent, useRef } from 'react';
import { buildInfo } from '@/platform/device/buildInfo';
import { SystemMenu } from '@/platform/dialogs/contextMenu';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { skipClick } from '@/ui/foundation/press/skipClick';
import { useOpenActionSheet } from './useOpenActionSheet';

export interface ContextMenuAction extends Omit<MenuAction, 'id' | 'image' | 'subactions' | 'displayInline'> {
  systemIcon?: Extract<MenuAction['image'], string>;
}

interface ContextMenuPressEvent {
  nativeEvent: {
    /** The title of the chosen action. */
    name: string;
    index: number;
    indexPath: number[];
  };
}

interface Props {
  actions: readonly ContextMenuAction[];
  onPress?: (event: ContextMenuPressEvent) => void;
  title?: string;
  /** Opens at a press, not at a long one. The element must then leave presses to the menu. */
  dropdownMenuMode?: boolean;
  children: ReactElement<{ onLongPress?: () => void }>;
}

/** Gives an element a menu of actions: the system's own, or an action sheet where the system has none. */
export const VexoContextMenu = ({ onPress, ...menu }: Props) => {
  const Menu = SystemMenu ? NativeMenu : ActionSheetMenu;
  return (
    <Menu
      {...menu}
      onPick={(index) => onPress?.({ nativeEvent: { name: menu.actions[index].title, index, indexPath: [index] } })}
    />
  );
};

type MenuProps = Omit<Props, 'onPress'> & { onPick: (index: number) => void };

function NativeMenu({ actions, title, dropdownMenuMode = false, onPick, children }: MenuProps) {
  const menu = useRef<MenuComponentRef>(null);
  const { isAndroid } = usePlatform();
  // Android's menu listens around the element, and an element that can be pressed keeps the touch to itself. An iPhone's
  // opens by itself, but the element would take the long press for a press, too.
  const onLongPress = () => isAndroid && menu.current?.show();
  return (
    SystemMenu && (
      <SystemMenu
        ref={menu}
        title={title}
        shouldOpenOnLongPress={!dropdownMenuMode}
        actions={actions.map(({ systemIcon, ...action }, index) => ({
          ...action,
          id: String(index),
          image: systemIcon,
        }))}
        onPressAction={({ nativeEvent }) => onPick(Number(nativeEvent.event))}
      >
        {dropdownMenuMode ? children : cloneElement(children, { onLongPress })}
      </SystemMenu>
    )
  );
}

const sandboxNotice = buildInfo.isSandboxClient ? 'The sandbox client has no native menus' : undefined;

function ActionSheetMenu({ actions, title = sandboxNotice, dropdownMenuMode = false, onPick, children }: MenuProps) {
  const { openActionSheet } = useOpenActionSheet();
  const open = openActionSheet({ options: actions.map(({ title }) => title), title, handlePickOption: onPick });
  const dimmed = ({ pressed }: { pressed: boolean }) => pressed && { opacity: 0.5 };

  if (dropdownMenuMode) {
    return (
      <Pressable role="button" aria-haspopup="menu" onPress={open} style={dimmed}>
        {children}
      </Pressable>
    );
  }

  // The finger lifts over the sheet's backdrop, which would close it again.
  const onLongPress = () => {
    skipClick();
    open();
  };
  // A keyboard has no long press, but a menu key.
  const onContextMenu = (event: SyntheticEvent) => {
    if (event.isDefaultPrevented()) return;
    event.preventDefault();
    open();
  };
  return (
    // Screen readers read the element itself. One that can be pressed keeps a long press, so it gets the handler too.
    <Pressable accessible={false} tabIndex={-1} style={dimmed} {...{ onLongPress, onContextMenu }}>
      {cloneElement(children, { onLongPress })}
    </Pressable>
  );
}
