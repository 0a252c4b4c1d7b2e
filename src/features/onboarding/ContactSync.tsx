import { Lock, type LucideIcon, UserSearch } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { useContactsPermission } from '@/features/contacts/useContactsPermission';
import { Text } from '@/ui/foundation/text/Text';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { OnboardingColors } from '@/ui/foundation/tokens/onboardingLook';
import { useOnboardingStep } from './flow/useOnboardingStep';
import { AllowPermissionsScreen, usePermissionButton } from './kit/AllowPermissionsScreen';
import { AnimatedOnboardingNotification } from './kit/AnimatedOnboardingNotification';
import { entranceOf, RiseIn } from './kit/entrance';

const TITLE = "don't miss your friends.";
const delays = entranceOf(TITLE);
const { accent, background, info } = OnboardingColors.contacts;

export function ContactSync() {
  const { counter, complete, skip } = useOnboardingStep('ContactSync');
  const { permissionStatus, requestContactsPermission, openSettings } = useContactsPermission();
  const button = usePermissionButton({
    permission: { granted: permissionStatus === 'granted', canAskAgain: permissionStatus !== 'denied' },
    askText: 'Share contacts',
    ask: requestContactsPermission,
    openSettings,
    onDone: complete,
  });

  return (
    <AllowPermissionsScreen
      {...button}
      counter={counter}
      header={
        <AnimatedOnboardingNotification
          title="Get the gang together"
          body="3 friends just grabbed tickets — you in?"
          backgroundColor={accent}
          logoBackgroundColor={background}
          startDelay={delays.notification}
        />
      }
      title={TITLE}
      description="See what your friends are up to and never miss a moment."
      contentContainerStyle={{ paddingTop: Spacing['9XL'], gap: 60 }}
      contentAboveButtons={
        <RiseIn delay={delays.buttons} duration={500} distance={20} style={styles.assurances}>
          <Assurance icon={Lock} text="Your contacts stay private and secure." />
          <Assurance icon={UserSearch} text="Choose who to follow – you're in control." />
        </RiseIn>
      }
      backgroundColor={background}
      accentColor={accent}
      onPressSecondaryButton={skip}
    />
  );
}

const Assurance = ({ icon: Glyph, text }: { icon: LucideIcon; text: string }) => (
  <View className="flex-row items-center justify-center gap-2">
    <Glyph size={16} color={info} />
    <Text variant="small" allowFontScaling={false} className="shrink" style={{ color: info }}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  assurances: { gap: Spacing.M, paddingHorizontal: Spacing.M, paddingBottom: Spacing.L },
});
