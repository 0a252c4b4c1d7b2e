import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { SeparatorLine } from '@/ui/foundation/layout/SeparatorLine';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';
import { Colors } from '@/ui/foundation/tokens/colors';

type ViewProps = ComponentProps<typeof View>;

/** A titled panel of settings. A `className` takes the place of its own spacing. */
export const SettingsSection = ({
  title,
  className = 'gap-4 px-3',
  children,
  ...view
}: ViewProps & { title?: string }) => (
  <View className={className} {...view}>
    {title && (
      <Text role="heading" variant="small" className="text-gray-500">
        {title}
      </Text>
    )}
    <SettingsSectionContent>{children}</SettingsSectionContent>
  </View>
);

export const SettingsSectionContent = ({ className, ...view }: ViewProps) => (
  <View className={cn('rounded-xl bg-neutral-900', className)} {...view} />
);

export const SettingsItem = ({ className, ...view }: ViewProps) => (
  <View className={cn('my-1 min-h-12 justify-center px-4', className)} {...view} />
);

/** Stands between two items. */
export const SettingsDivider = () => (
  <SeparatorLine
    direction="horizontal"
    thickness={1}
    color={Colors.backgroundMedium}
    margin={0}
    length="95%"
    style={{ alignSelf: 'flex-end' }}
  />
);
