import { Pin } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { getHSLFromName } from '@/domain/events/eventDefaults';
import { getRoleDisplayText } from '@/domain/groups/roles';
import { DEFAULT_GROUP_AVI } from '@/domain/media/defaultPictures';
import type { AccountGroup } from '@/services/api/data/useGetAllGroups';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';
import { Colors } from '@/ui/foundation/tokens/colors';

type Props = { group: AccountGroup; isCurrent: boolean; onPress: () => void; onPin: () => void };

export function GroupRow({ group: { name, aviLocation, role, isDefault }, isCurrent, onPress, onPin }: Props) {
  const hasPicture = !!aviLocation && aviLocation !== DEFAULT_GROUP_AVI;
  return (
    <View className={cn('flex-row items-center rounded-xl', isCurrent && 'bg-secondary')}>
      <Pressable
        role="button"
        aria-current={isCurrent}
        onPress={onPress}
        className="flex-1 flex-row items-center gap-3 p-3 active:opacity-60"
      >
        {hasPicture ? (
          <VexoImage source={{ uri: aviLocation }} transformOptions={{ width: 160 }} style={styles.avatar} />
        ) : (
          <View aria-hidden style={[styles.avatar, { backgroundColor: getHSLFromName(name) }]}>
            <Text className="text-white">{[...name][0]}</Text>
          </View>
        )}
        <View className="flex-1">
          <Text numberOfLines={2}>{name}</Text>
          <Text variant="muted" className="capitalize">
            {getRoleDisplayText(role)}
          </Text>
        </View>
      </Pressable>
      <Pressable
        role="button"
        aria-label={isDefault ? `${name} is your default` : `Make ${name} your default`}
        onPress={onPin}
        className="size-11 items-center justify-center"
      >
        <Pin size={16} color={isDefault ? Colors.white : Colors.grey} fill={isDefault ? Colors.white : 'none'} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  avatar: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
});
