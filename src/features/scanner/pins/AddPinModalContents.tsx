import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/ui/controls/small-buttons/IconButton';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { useHandleKeyboardEvents } from '@/ui/foundation/sheets/useHandleKeyboardEvents';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

export function AddPinModalContents({ pin, shareHandler }: { pin: string; shareHandler: (pin: string) => void }) {
  useHandleKeyboardEvents();
  return (
    <VEXOSafeArea edges={['bottom']} style={styles.body}>
      <View style={styles.pin}>
        <Header variants={['h2', 'center', 'spaced']} selectable>
          {pin}
        </Header>
        <IconButton
          variant="share"
          size={24}
          mixpanelParams={{ eventName: 'Mobile-  Share Button Click Modal-  Ticket Scanner Pins' }}
          onPress={() => shareHandler(pin)}
        />
      </View>
      <Paragraph variants={['small', 'center', 'whiteWithOpacity']}>
        This PIN grants access to ticket scanning, orders, and guest list for this event on the Vexo mobile app. This
        PIN can be deleted at any time, disabling access for those using it.
      </Paragraph>
    </VEXOSafeArea>
  );
}

const styles = StyleSheet.create({
  body: { gap: Spacing.XL, marginTop: Spacing.XL, marginBottom: Spacing['4XL'] },
  pin: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.XL },
});
