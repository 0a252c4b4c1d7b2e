import type { PropsWithChildren } from 'react';
import { Text, View } from 'react-native';

/** One control in one state, with its name above it. */
export function Specimen({ name, children }: PropsWithChildren<{ name: string }>) {
  return (
    <View style={{ padding: 12, gap: 8 }}>
      <Text style={{ color: '#888', fontSize: 11 }}>{name}</Text>
      {children}
    </View>
  );
}
