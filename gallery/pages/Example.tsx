import { Pressable, Text } from 'react-native';
import { useReport } from '../report';
import { Specimen } from '../Specimen';

export function Example() {
  const report = useReport();
  return (
    <Specimen name="Pressable">
      <Pressable role="button" onPress={() => report('pressed')}>
        <Text style={{ color: '#fff' }}>Press me</Text>
      </Pressable>
    </Specimen>
  );
}
