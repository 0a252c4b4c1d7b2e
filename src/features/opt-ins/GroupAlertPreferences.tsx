import { MessageCircle } from 'lucide-react-native';
import { PLATFORM_SMS_SHORT_CODE } from '@/domain/accounts/consentTexts';
import { getGroupAvi } from '@/domain/media/defaultPictures';
import { formatPhoneNumber_Legacy } from '@/domain/phone';
import { useGroupAlertPreferencesSearchParams } from '@/shell/navigation/params/people';
import { openSms } from '@/shell/sharing/openLinks';
import { LabeledSwitch } from '@/ui/controls/labeled-switch/LabeledSwitch';
import { SettingsItem, SettingsSectionContent } from '@/ui/controls/settings/SettingsSection';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { useFollowReplies } from './data/useFollowReplies';
import { SmsOptInOptions, updateGroupSmsOptIn } from './optInRecords';
import {
  AlertPreferencesAccountCard,
  AlertPreferencesError,
  AlertPreferencesLoading,
  AlertPreferencesPage,
} from './preferences/AlertPreferencesPage';
import { SettingItemButton } from './preferences/SettingItemButton';
import { useAccountGroupOptIns } from './useAccountGroupOptIns';

const BLOCK_NOTICE = `Replying "STOP" to an organizer's SMS blocks future messages via Twilio. To opt back in, send "START" to the organizer's SMS number to lift the block.`;

/** Whether one organization may send texts. */
export function GroupAlertPreferences() {
  const { id: groupId } = useGroupAlertPreferencesSearchParams();
  const optIns = useAccountGroupOptIns({ groupId, location: 'account-group-settings' });
  useFollowReplies();

  if (optIns.isErrorGettingGroupOptIn) return <AlertPreferencesError />;
  if (optIns.isLoadingGroupOptIn) return <AlertPreferencesLoading />;

  const { groupOptIns: record } = optIns;
  const name = record?.group.name ?? '';
  const sender = record?.group.groupPhoneNumber || PLATFORM_SMS_SHORT_CODE;
  const isOn = record?.optIns.smsOptIn === SmsOptInOptions.Yes;
  const isBlocked = record?.optIns.smsOptIn === SmsOptInOptions.NoSubaccount;

  const turn = (value: boolean) =>
    record
      ? optIns.updateGroupOptIn(updateGroupSmsOptIn({ prev: record, value }))
      : optIns.createGroupOptIn({ groupId, smsOptIn: value });

  return (
    <AlertPreferencesPage>
      <AlertPreferencesAccountCard name={name} imgUri={getGroupAvi(record?.group)} phone={sender} />
      {isOn && (
        <SettingItemButton
          title={name}
          subtitle={formatPhoneNumber_Legacy(sender)}
          leftIcon={<MessageCircle size={32} strokeWidth={1.5} color={Colors.white} />}
          onPress={() => openSms(sender, '')}
        />
      )}
      {isBlocked ? (
        <>
          <Text className="px-2 text-center text-gray-500 text-sm">{BLOCK_NOTICE}</Text>
          <SettingItemButton
            title="Resubscribe via SMS"
            subtitle='Send "START" to subscribe'
            rightLabel="Send"
            onPress={() => openSms(sender, 'START')}
          />
        </>
      ) : (
        <SettingsSectionContent>
          <SettingsItem>
            <LabeledSwitch label="SMS Alerts" value={isOn} loading={optIns.isCreatingGroupOptIn} onChange={turn} />
          </SettingsItem>
        </SettingsSectionContent>
      )}
    </AlertPreferencesPage>
  );
}
