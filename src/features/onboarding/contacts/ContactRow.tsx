import { View } from 'react-native';
import { AccountImage } from '@/features/follows/AccountImage';
import { VexoLogo } from '@/ui/foundation/icons/marks';
import { isDefaultAvi } from '@/ui/foundation/media/AccountAvi';
import { Button } from '@/ui/foundation/press/Button';
import { Text } from '@/ui/foundation/text/Text';

interface Props {
  name: string;
  avi?: string;
  detail?: string;
  buttonText: string;
  onPress: () => void;
}

export function ContactRow({ name, avi, detail, buttonText, onPress }: Props) {
  return (
    <View className="flex-row items-center gap-3 py-2">
      <View accessible role="img" aria-label={name}>
        {avi && !isDefaultAvi(avi) ? (
          <AccountImage source={{ uri: avi }} name={name} />
        ) : (
          <View className="size-10 items-center justify-center rounded-full bg-foreground/10">
            <VexoLogo size={20} className="text-muted-foreground" />
          </View>
        )}
      </View>
      <View className="flex-1">
        <Text numberOfLines={1}>{name}</Text>
        <Text variant="muted" numberOfLines={1} className="text-xs">
          {detail}
        </Text>
      </View>
      <Button variant="secondary" size="sm" shape="pill" aria-label={`${buttonText} ${name}`} onPress={() => onPress()}>
        <Text className="font-sans-medium">{buttonText}</Text>
      </Button>
    </View>
  );
}
