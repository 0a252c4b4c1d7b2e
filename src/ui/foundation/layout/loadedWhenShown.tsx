import { type ComponentType, useEffect, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { LoadFailure } from './LoadFailure';

/**
 * A component whose heavy code comes when it is first drawn. Unlike with `lazy`, a lost connection doesn't take the
 * screen and its input along: the component offers to try again in its own place.
 */
export function loadedWhenShown<Props extends object>(load: () => Promise<ComponentType<Props>>, minHeight: number) {
  let known: { Component: ComponentType<Props> } | undefined;
  const fetchCode = async () => {
    known = { Component: await load() };
    return known;
  };

  // biome-ignore lint/correctness/noComponentHookFactories: called once, at the top of a module, as `lazy` is
  return function LoadedWhenShown(props: Props) {
    const [code, setCode] = useState(known);
    const [hasFailed, setFailed] = useState(false);
    useEffect(() => {
      if (!code && !hasFailed) fetchCode().then(setCode, () => setFailed(true));
    }, [code, hasFailed]);

    if (code) return <code.Component {...props} />;
    return (
      <View style={{ minHeight, justifyContent: 'center' }}>
        {hasFailed ? <LoadFailure compact onRetry={() => setFailed(false)} /> : <ActivityIndicator />}
      </View>
    );
  };
}
