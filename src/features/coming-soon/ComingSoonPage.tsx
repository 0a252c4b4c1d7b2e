import { Text, View } from 'react-native';

export function ComingSoonPage() {
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'black' }}>
      <Text style={{ color: 'white' }}>Coming soon</Text>
    </View>
  );
}
