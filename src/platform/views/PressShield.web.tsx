import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** Leaves the page its touches, and refuses the presses that come of them: a drag from here scrolls on. */
export function PressShield({ style, ...view }: ViewProps) {
  const ref = useRef<View>(null);

  useEffect(() => {
    const shield = ref.current as unknown as HTMLElement;
    // Sheets are drawn elsewhere, and keep their presses.
    const page = shield.parentElement?.parentElement;
    const refuse = (event: MouseEvent) => {
      const { left, right, top, bottom } = shield.getBoundingClientRect();
      const { clientX: x, clientY: y, detail, target } = event;
      const isFromKey = event.type === 'click' && detail === 0;
      const isBelow = x >= left && x <= right && y >= top && y <= bottom && !shield.contains(target as Node);
      if (isFromKey || !isBelow) return;
      event.stopPropagation();
      event.preventDefault();
    };
    // The first of them would give an unseen field the keyboard.
    for (const type of ['mousedown', 'click'] as const) page?.addEventListener(type, refuse, true);
    return () => {
      for (const type of ['mousedown', 'click'] as const) page?.removeEventListener(type, refuse, true);
    };
  }, []);

  return <View ref={ref} {...view} style={[style, styles.open]} />;
}

const styles = StyleSheet.create({ open: { pointerEvents: 'box-none' } });
