import { View } from 'react-native';
import type { WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { Button } from '@/ui/foundation/press/Button';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { OldWaitlistCard } from '../OldWaitlistCard';
import { MessagingAgreementCheckbox } from './MessagingAgreementCheckbox';
import type { TextAgreement } from './useTextAgreement';

interface Props {
  waitlistEntry: WaitlistEntry;
  /** Absent when there is nothing to agree to. */
  agreement: TextAgreement;
  mainButtonText: string;
  onMainButtonPressed: () => void;
  dismissBottomSheet: () => void;
}

/** The proof of a place in the queue. */
export const AlreadyInWaitlistContent = ({
  waitlistEntry,
  agreement,
  mainButtonText,
  onMainButtonPressed,
  dismissBottomSheet,
}: Props) => (
  <View className="mt-2 gap-4">
    <Text variant="h4" className="text-center" allowFontScaling={false}>
      You're on the Waitlist
    </Text>
    <OldWaitlistCard waitlistEntry={waitlistEntry} height={145} cutoutColor={Colors.backgroundBlack} />
    {agreement && (
      <View className="rounded-lg border border-border p-3">
        <MessagingAgreementCheckbox
          messagingAgreementString={agreement.textFor(waitlistEntry.contextInfo.groupName)}
          control={agreement.control}
          onChangeCallback={agreement.save}
        />
      </View>
    )}
    <View className="gap-1">
      <Button shape="pill" size="lg" onPress={onMainButtonPressed}>
        {mainButtonText}
      </Button>
      <Button variant="ghost" size="lg" onPress={dismissBottomSheet}>
        Close
      </Button>
    </View>
    <DoubleTapGuard />
  </View>
);
