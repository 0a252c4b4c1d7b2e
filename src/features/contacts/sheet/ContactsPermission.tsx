import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useAuthAnywhereModal } from '@/features/sign-in/useAuthAnywhereModal';
import { useSession } from '@/services/session/SessionContext';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';

type Props = { isDenied: boolean; onRequestPermission: () => void; onOpenSettings: () => void };

/** Says what the contacts are good for, before the phone asks for them. */
export function ContactsPermission({ isDenied, onRequestPermission, onOpenSettings }: Props) {
  const { auth } = useSession();
  const { openAuthAnywhereModal } = useAuthAnywhereModal();
  const { trackEvent } = useMixpanel();

  const goOn = () => {
    if (auth && isDenied) return onOpenSettings();
    void trackEvent({ eventName: 'Mobile- Sync Contacts - Sync Contact Modal' });
    openAuthAnywhereModal({ callbacks: { onAuthSuccess: onRequestPermission } });
  };

  return (
    <View style={styles.panel}>
      <ExampleUserGroup />
      <Header role="heading" variants={['h3', 'center']}>
        Find Your Vexo friends
      </Header>
      <Paragraph variants={['small', 'center', 'whiteWithOpacity']}>
        Find and follow friends! We use your contacts to show you events your friends are attending so you'll never miss
        out!
      </Paragraph>
      <LegacyButton variant="gold" onPress={goOn}>
        {isDenied ? 'Enable Contacts in Settings' : 'Continue'}
      </LegacyButton>
    </View>
  );
}

const ExampleUserGroup = () => (
  <View style={styles.faces} aria-hidden>
    <Image source={require('../../../../assets/images/example-user-1.png')} style={styles.side} />
    <Image source={require('../../../../assets/images/example-user-2.png')} style={styles.middle} />
    <Image source={require('../../../../assets/images/example-user-3.png')} style={styles.side} />
  </View>
);

const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const styles = StyleSheet.create({
  panel: { gap: Spacing.XL, padding: Spacing.XL },
  faces: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  side: circle(normalize(48)),
  middle: { ...circle(normalize(56)), marginHorizontal: -Spacing.M, zIndex: 1 },
});
