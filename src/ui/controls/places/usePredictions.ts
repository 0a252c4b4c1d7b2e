import { useEffect, useEffectEvent, useState } from 'react';
import { fetchPredictions, type PlacePrediction } from '@/services/places/googlePlaces';

const MIN_LENGTH = 2;
const PAUSE = 200;

/** The places that fit a text, once the typing pauses. Answers for older texts are dropped; a failure finds nothing. */
export function usePredictions(text: string, types: string | undefined, onNotFound?: () => void) {
  const [predictions, setPredictions] = useState<PlacePrediction[]>([]);
  const reportNotFound = useEffectEvent(() => onNotFound?.());

  useEffect(() => {
    if (text.trim().length < MIN_LENGTH) return setPredictions([]);
    let isWanted = true;
    const timer = setTimeout(async () => {
      const found = await fetchPredictions(text, { types, language: 'en' }).catch(() => undefined);
      if (!isWanted) return;
      setPredictions(found ?? []);
      if (!found?.length) reportNotFound();
    }, PAUSE);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [text, types]);

  return predictions;
}
