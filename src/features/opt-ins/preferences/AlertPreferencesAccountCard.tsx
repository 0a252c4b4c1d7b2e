import { formatPhoneNumber_Legacy } from '@/domain/phone';
import { SettingsSectionContent } from '@/ui/controls/settings/SettingsSection';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';
import { RoundPicture } from './RoundPicture';

type Props = { name: string; imgUri?: string; phone?: string; className?: string };

export const AlertPreferencesAccountCard = ({ name, imgUri = '', phone, className }: Props) => (
  <SettingsSectionContent className={cn('items-center gap-1 p-4', className)}>
    <RoundPicture uri={imgUri} size={50} />
    <Text className="mt-1 text-center font-sans-medium text-lg text-white">{name}</Text>
    {!!phone && <Text className="text-gray-500 text-sm">{formatPhoneNumber_Legacy(phone)}</Text>}
  </SettingsSectionContent>
);
