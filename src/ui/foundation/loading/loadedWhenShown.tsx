import type { ComponentType } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { codeOnDemand } from './codeOnDemand';
import { LoadFailure } from './LoadFailure';

/**
 * A component whose heavy code comes when it is first drawn. A lost connection doesn't take the screen and its input
 * along: the component offers to try again in its own place.
 */
export function loadedWhenShown<Props extends object>(load: () => Promise<ComponentType<Props>>, minHeight: number) {
  const useComponent = codeOnDemand(load);

  // biome-ignore lint/correctness/noComponentHookFactories: called once, at the top of a module, as `lazy` is
  return function LoadedWhenShown(props: Props) {
    const { code: Component, error, retry } = useComponent();
    if (Component) return <Component {...props} />;
    return (
      <View style={{ minHeight, justifyContent: 'center' }}>
        {error ? <LoadFailure compact onRetry={retry} /> : <ActivityIndicator />}
      </View>
    );
  };
}
