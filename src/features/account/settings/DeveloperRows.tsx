import { getWebOrigins } from '@/domain/origins';
import { useNotification } from '@/features/notifications/NotificationProvider';
import { resetSpotifySyncCallout } from '@/features/spotify/useSpotifySyncCallout';
import { useHasUsedAppBeforeContext } from '@/services/session/HasUsedAppBefore';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { HAPTIC_KINDS, haptic } from '@/ui/foundation/press/haptics';
import { PreviewRow, Rows } from '../forms/rows';

export function DeveloperRows({ accountId, onOpenStressTest }: { accountId: string; onOpenStressTest: () => void }) {
  const { resetHasUsedAppBefore } = useHasUsedAppBeforeContext();
  const { showNotification } = useNotification();
  const { showToast } = useToast();

  const resetCallout = () =>
    resetSpotifySyncCallout(accountId).then(
      () => showToast({ type: 'success', title: 'Spotify callout dismissal reset' }),
      () => {},
    );

  return (
    <Rows>
      <PreviewRow label="Reset App Onboarding" onPress={resetHasUsedAppBefore} />
      <PreviewRow label="Reset Spotify Callout Dismissal" onPress={resetCallout} />
      <PreviewRow label="Memory Stress Test" onPress={onOpenStressTest} />
      <PreviewRow label="Test In-App Notification" onPress={() => showNotification(testNotification())} />
      {HAPTIC_KINDS.map((kind) => (
        <PreviewRow key={kind} label={`Haptic: ${kind}`} value="Tap to test" onPress={() => haptic(kind)} />
      ))}
    </Rows>
  );
}

function testNotification() {
  const pictures = `${getWebOrigins().production}/pictures`;
  const inAppNotificationContent = {
    primaryImageUrl: `${pictures}/faces/test.jpg`,
    secondaryImageUrl: `${pictures}/scenes/parties/square.jpg`,
  };
  return {
    identifier: 'test-notification',
    content: {
      title: 'Test Notification',
      body: 'This is a test in-app notification from dev settings.',
      data: { inAppNotificationContent },
    },
  };
}
