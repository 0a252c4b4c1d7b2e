import { ChevronDown, ChevronUp } from 'lucide-react-native';
import { type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';
import { getGroupAvi } from '@/domain/media/defaultPictures';
import { formatPhoneNumber_Legacy } from '@/domain/phone';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { type GroupOptIn, SmsOptInOptions } from '../optInRecords';
import { SettingItemButton } from './SettingItemButton';

const senderNumber = ({ groupPhoneNumber }: GroupOptIn['group']) =>
  groupPhoneNumber && formatPhoneNumber_Legacy(groupPhoneNumber);

const SECTIONS = [
  {
    key: 'subscribed-orgs',
    title: 'Subscribed',
    choice: SmsOptInOptions.Yes,
    subtitleOf: () => 'sms',
    description: "Organizations you've allowed to send you alerts.",
  },
  {
    key: 'blocked-orgs',
    title: 'Blocked',
    choice: SmsOptInOptions.NoSubaccount,
    subtitleOf: senderNumber,
    description: 'These organizations have been removed because you replied "STOP" in messages.',
  },
  {
    key: 'unsubscribed-orgs',
    title: 'Unsubscribed',
    choice: SmsOptInOptions.NoApplication,
    subtitleOf: senderNumber,
    description: 'These are organizations you have opted out of in your app settings',
  },
];

type Props = { records: GroupOptIn[]; onOpen: (groupId: string) => void };

export const OrganizationSections = ({ records, onOpen }: Props) =>
  SECTIONS.map(({ key, title, choice, subtitleOf, description }) => {
    const groups = records.filter(({ optIns }) => optIns.smsOptIn === choice).map(({ group }) => group);
    if (groups.length === 0) return null;
    return (
      <Section key={key} title={title}>
        {groups.map((group) => (
          <SettingItemButton
            key={group.id}
            title={group.name}
            subtitle={subtitleOf(group)}
            imgUri={getGroupAvi(group)}
            onPress={() => onOpen(group.id)}
          />
        ))}
        <Text className="px-1 text-gray-500 text-sm">{description}</Text>
      </Section>
    );
  });

function Section({ title, children }: PropsWithChildren<{ title: string }>) {
  const [isOpen, setIsOpen] = useState(true);
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  return (
    <View className="gap-2">
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        className="flex-row items-center justify-between p-1 active:opacity-60"
      >
        <View>
          <Text className="font-sans-medium text-white">{title}</Text>
          <Text className="text-gray-500 text-sm">Organizations</Text>
        </View>
        <Chevron size={18} color={Colors.grey} />
      </Pressable>
      {isOpen && children}
    </View>
  );
}
