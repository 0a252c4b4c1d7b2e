import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { HelpArticleLink } from './HelpArticleLink';
import {
  SETUP_REQUEST_TIME_LIMIT,
  useAlertAboutIntentToEnableIPPForAndroid,
} from './useAlertAboutIntentToEnableIPPForAndroid';

export function IPPNeedsSetupAndroidView({ groupId }: { groupId: string }) {
  const { mutateWithRateLimit, canSubmitRequestAgain } = useAlertAboutIntentToEnableIPPForAndroid(groupId);
  const { run, isRunning } = useOneAtATime();
  return (
    <>
      <Paragraph variants="medium">
        Unfortunately, at this time you cannot set up In-Person Payments from an Android device.
      </Paragraph>
      <Paragraph variants="medium">
        {canSubmitRequestAgain
          ? 'To get started, request assistance from our team and we will help you get set up. Once reviewed, this screen will be updated.'
          : 'A request has been sent to our team.'}{' '}
        Please check again {SETUP_REQUEST_TIME_LIMIT} after requesting assistance!
      </Paragraph>
      <Paragraph variants="medium">
        For additional information, <HelpArticleLink variants={['medium']} />
      </Paragraph>
      {canSubmitRequestAgain && (
        <LegacyButton
          variant="gold"
          loading={isRunning}
          loadingText="Requesting assistance"
          onPress={() => run(mutateWithRateLimit).catch(() => {})} // a toast tells of a failure
        >
          Request Setup Assistance
        </LegacyButton>
      )}
    </>
  );
}
