import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSession } from '@/services/session/SessionContext';
import { LegacyBottomSheet } from '@/ui/foundation/overlays/LegacyBottomSheet';
import { VEXOBlurView } from '@/ui/foundation/tokens/BlurView';
import { BorderRadius } from '@/ui/foundation/tokens/measures';
import { ScopedTheme } from '@/ui/foundation/tokens/ThemeProvider';
import { ContactsList } from './ContactsList';
import { ContactsPermission } from './ContactsPermission';
import { useContactsPermission } from './useContactsPermission';

const PANEL_HEIGHT = 350;

/** Asks for the contacts, and then shows who of them is here. It is open for as long as it is drawn. */
export function ContactsModalWrapper({ onClose }: { onClose: () => void }) {
  const { permissionStatus, requestContactsPermission } = useContactsPermission();
  const { auth } = useSession();
  const { bottom } = useSafeAreaInsets();
  if (!permissionStatus) return null;
  const showsList = permissionStatus === 'granted' && !!auth;

  return (
    <View style={styles.layer}>
      <ScopedTheme theme="dark">
        <LegacyBottomSheet
          isOpen
          onClose={onClose}
          snapPoints={[showsList ? '85%' : PANEL_HEIGHT + bottom]}
          enablePanDownToClose
          dismissOnTapOutside
          backgroundComponent={Background}
        >
          {showsList ? (
            <ContactsList />
          ) : (
            <ContactsPermission
              isDenied={permissionStatus === 'denied'}
              onRequestPermission={requestContactsPermission}
            />
          )}
        </LegacyBottomSheet>
      </ScopedTheme>
    </View>
  );
}

// Nearly opaque, because Android draws no blur.
const Background = ({ style }: BottomSheetBackgroundProps) => (
  <VEXOBlurView.GlassMorphic tint="dark" backgroundColorOpacity={0.9} style={[style, styles.background]} />
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1000, pointerEvents: 'box-none' },
  background: { borderRadius: 0, borderTopLeftRadius: BorderRadius.M, borderTopRightRadius: BorderRadius.M },
});
