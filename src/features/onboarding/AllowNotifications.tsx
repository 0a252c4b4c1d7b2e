import { useEffect, useEffectEvent, useState } from 'react';
import { useGetNotificationTokens, useUpdatePushNotificationToken } from '@/features/notifications/notificationTokens';
import { openAppSettings } from '@/platform/other-apps/appSettings';
import { captureException } from '@/services/telemetry/sentry';
import { useExitAnimation } from '@/shell/onboarding-exit/useExitAnimation';
import { OnboardingColors } from '@/ui/foundation/tokens/onboardingLook';
import { useOnboardingStep } from './flow/useOnboardingStep';
import { AllowPermissionsScreen, type Permission, usePermissionButton } from './kit/AllowPermissionsScreen';
import { AnimatedOnboardingNotification } from './kit/AnimatedOnboardingNotification';
import { entranceOf } from './kit/entrance';

const TITLE = 'be the first to know.';
const { accent, background } = OnboardingColors.notifications;

export function AllowNotifications() {
  const { counter, complete, skip } = useOnboardingStep('Notifications');
  const { getNotificationPermissions, requestNotificationPermissions, getNotificationTokens } =
    useGetNotificationTokens();
  const { mutate: register } = useUpdatePushNotificationToken();
  const [permission, setPermission] = useState<Permission>();
  useExitAnimation();

  const readPermission = useEffectEvent(() => getNotificationPermissions().then(setPermission, () => {}));
  useEffect(() => void readPermission(), []);

  async function ask() {
    const answer = await requestNotificationPermissions();
    setPermission(answer);
    // The step goes on without waiting for the phone's tokens.
    if (answer.granted) getNotificationTokens().then((tokens) => tokens && register(tokens), captureException);
  }

  const button = usePermissionButton({
    permission,
    askText: 'Allow notifications',
    ask,
    openSettings: () => openAppSettings('Notifications'),
    onDone: complete,
  });

  return (
    <AllowPermissionsScreen
      {...button}
      counter={counter}
      header={
        <AnimatedOnboardingNotification
          title="Tickets are moving fast"
          body="Your saved event is nearly sold out!"
          backgroundColor={accent}
          logoBackgroundColor={background}
          startDelay={entranceOf(TITLE).notification}
        />
      }
      title={TITLE}
      description="From event updates to ticket drops, stay ahead of the crowd."
      backgroundColor={background}
      accentColor={accent}
      onPressSecondaryButton={skip}
    />
  );
}
