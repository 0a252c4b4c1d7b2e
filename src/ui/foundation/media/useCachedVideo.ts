import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';
import { captureException } from '@/services/telemetry/sentry';

type Outcome = { video: number; cachedUri: string | null; error: Error | null };

async function toLocalFile(video: number) {
  const asset = Asset.fromModule(video);
  if (!asset.downloaded) await asset.downloadAsync();
  return asset.localUri ?? asset.uri;
}

/** Makes a playable file of a video that ships with the app. */
export function useCachedVideo(video: number) {
  const [outcome, setOutcome] = useState<Outcome>();

  useEffect(() => {
    let isWanted = true;
    const answer = (cachedUri: string | null, error: Error | null) => {
      if (isWanted) setOutcome({ video, cachedUri, error });
    };
    toLocalFile(video).then(
      (uri) => answer(uri, null),
      (thrown) => {
        if (isWanted) captureException(thrown);
        answer(null, thrown instanceof Error ? thrown : new Error('Failed to cache video'));
      },
    );
    return () => {
      isWanted = false;
    };
  }, [video]);

  // Until the effect has answered for a new video, the answer at hand is the old one's.
  const current = outcome?.video === video ? outcome : undefined;
  return { cachedUri: current?.cachedUri ?? null, isLoading: !current, error: current?.error ?? null };
}
