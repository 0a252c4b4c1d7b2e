/*
 * Shows LoadFailure at full size, compact and on a light ground, all with the same error and the
 * same reporting retry, within Dark.
 */
import { View } from 'react-native';
import { LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { Dark } from '../../Dark';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * The error with which React Native's fetch rejects when it gets no connection.
 */
const offline = new TypeError('Network request failed');

export function LoadFailures() {
  const report = useReport();
  // Spread first in each sample, so the props after it add to it.
  const failure = { error: offline, onRetry: () => report('onRetry') };
  return (
    <Dark>
      <Specimen name="in place of a page or a list">
        <LoadFailure {...failure} />
      </Specimen>
      <Specimen name="compact, with words of its own">
        <LoadFailure {...failure} compact title="Couldn't load the guests" retryText="Retry" />
      </Specimen>
      <Specimen name="onLightBackground">
        <View className="rounded-lg bg-white">
          <LoadFailure {...failure} onLightBackground />
        </View>
      </Specimen>
    </Dark>
  );
}
