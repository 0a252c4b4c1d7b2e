import type { MenuAction } from '@expo/ui/community/menu';
import { cloneElement, type ReactElement } from 'react';
import { Pressable } from 'react-native';
import { SystemMenu } from '@/platform/contextMenu';
import { useOpenActionSheet } from './useOpenActionSheet';

export interface ContextMenuAction {
  title: string;
  systemIcon?: Extract<MenuAction['image'], string>;
}

export interface ContextMenuPressEvent {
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
  /** Opens at a press, not at a long one. */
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

const NativeMenu = ({ actions, title, dropdownMenuMode = false, onPick, children }: MenuProps) =>
  SystemMenu && (
    <SystemMenu
      title={title}
      shouldOpenOnLongPress={!dropdownMenuMode}
      actions={actions.map(({ title, systemIcon }, index) => ({ id: String(index), title, image: systemIcon }))}
      onPressAction={({ nativeEvent }) => onPick(Number(nativeEvent.event))}
    >
      {children}
    </SystemMenu>
  );

function ActionSheetMenu({ actions, title, dropdownMenuMode = false, onPick, children }: MenuProps) {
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
  return (
    // The element speaks for itself, and one that can be pressed keeps the long press, too.
    <Pressable accessible={false} tabIndex={-1} onLongPress={open} style={dimmed}>
      {cloneElement(children, { onLongPress: open })}
    </Pressable>
  );
}
