import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Text } from '@/ui/foundation/text/Text';

/** One control in one state, with its name above it. */
export function Specimen({ name, children }: PropsWithChildren<{ name: string }>) {
  return (
    <View className="gap-3 px-4 py-4">
      <Text variant="xsmall" className="text-muted-foreground">
        {name}
      </Text>
      {children}
    </View>
  );
}
