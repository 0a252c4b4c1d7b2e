import { ChevronRight } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SettingsSectionContent } from '@/ui/controls/settings/SettingsSection';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, normalize } from '@/ui/foundation/tokens/measures';

interface Props {
  title: string;
  subtitle?: string;
  imgUri?: string;
  /** Shown in place of the picture. */
  leftIcon?: ReactNode;
  rightLabel?: string;
  onPress: () => void;
}

export const SettingItemButton = ({ title, subtitle, imgUri, leftIcon, rightLabel, onPress }: Props) => (
  <SettingsSectionContent>
    <Pressable
      role="button"
      onPress={onPress}
      className="min-h-14 flex-row items-center gap-3 px-4 py-3 active:opacity-60"
    >
      {leftIcon ?? (!!imgUri && <RoundPicture uri={imgUri} size={40} />)}
      <View className="flex-1">
        <Text className="font-sans-medium text-white" numberOfLines={2}>
          {title}
        </Text>
        {!!subtitle && <Text className="text-gray-500 text-sm">{subtitle}</Text>}
      </View>
      {!!rightLabel && <Text className="font-sans-medium text-gray-500">{rightLabel}</Text>}
      <ChevronRight size={15} color={Colors.white} />
    </Pressable>
  </SettingsSectionContent>
);

export const RoundPicture = ({ uri, size }: { uri: string; size: number }) => (
  <VexoImage
    source={{ uri }}
    style={{ width: normalize(size), height: normalize(size), borderRadius: BorderRadius.MAX }}
  />
);
