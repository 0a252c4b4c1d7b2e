/*
 * A minimal page: one button, built on React Native's own Pressable, whose press is passed to the
 * gallery's report.
 */
import { Pressable } from 'react-native';
import { Text } from '@/ui/foundation/text/Text';
import { useReport } from '../report';
import { Specimen } from '../Specimen';

export function Example() {
  const report = useReport();
  return (
    <Specimen name="Pressable">
      <Pressable role="button" className="min-h-11 justify-center" onPress={() => report('pressed')}>
        <Text>Press me</Text>
      </Pressable>
    </Specimen>
  );
}
