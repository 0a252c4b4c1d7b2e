import { Ellipsis } from 'lucide-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import type { LegacyButtonVariant } from '@/ui/foundation/press/legacyButtonStyles';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

export type SecondaryAction = { title: string; onPress: () => void; variant: LegacyButtonVariant };

/** The three dots at the end of a row, and the menu behind them. */
export function ProfileSecondaryActionModal({ name, actions }: { name: string; actions: SecondaryAction[] }) {
  const [isOpen, setOpen] = useState(false);
  // The row may be given to somebody else while its menu is open, so the menu keeps the actions of its opening.
  const [offered, setOffered] = useState<SecondaryAction[]>();
  const { bottom } = useSafeAreaInsets();

  const open = () => {
    setOffered(actions);
    setOpen(true);
  };
  const close = () => setOpen(false);

  return (
    <>
      <Pressable role="button" aria-label={`More actions for ${name}`} onPress={open} style={styles.dots}>
        <Ellipsis size={ICON_SIZE} color={Colors.white} />
      </Pressable>
      {offered && (
        <Modal header="Profile Actions" isOpen={isOpen} onClose={close} enablePanDownToClose dismissOnTapOutside>
          <View style={[styles.menu, { paddingBottom: bottom + Spacing.XL }]}>
            {offered.map(({ title, variant, onPress }) => (
              <LegacyButton
                key={title}
                variant={variant}
                onPress={() => {
                  onPress();
                  close();
                }}
              >
                {title}
              </LegacyButton>
            ))}
          </View>
        </Modal>
      )}
    </>
  );
}

const ICON_SIZE = 16;
const REACH = 14;

const styles = StyleSheet.create({
  // The touch area reaches over the icon's edges and takes no room.
  dots: { padding: REACH, margin: -REACH, marginLeft: -Spacing.M },
  menu: { minHeight: 150, gap: Spacing.M, paddingTop: Spacing.M },
});
