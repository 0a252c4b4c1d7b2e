import { useEffect, useRef, useState } from 'react';
import { fetchPlaceDetails, fetchPredictions, type PlacePrediction } from '@/services/places/googlePlaces';

const MIN_LENGTH = 2;
const TYPING_PAUSE = 200;
const SLOW_AFTER = 1000;

type Timer = ReturnType<typeof setTimeout>;

/** The cities that match a text. Only the answer to the last question counts. */
export function useCitySearch() {
  const [predictions, setPredictions] = useState<PlacePrediction[]>([]);
  const [isSlow, setIsSlow] = useState(false);
  const question = useRef(0);
  const timer = useRef<Timer>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  function abandon() {
    question.current += 1;
    clearTimeout(timer.current);
    setIsSlow(false);
  }

  function clear() {
    abandon();
    setPredictions([]);
  }

  async function search(text: string) {
    if (text.length < MIN_LENGTH) return clear();
    abandon();
    const asked = question.current;
    timer.current = setTimeout(() => setIsSlow(true), SLOW_AFTER);
    const found = await fetchPredictions(text, { types: '(regions)' }).catch((error) =>
      console.error('Error fetching predictions:', error),
    );
    if (asked !== question.current) return;
    abandon();
    if (found) setPredictions(found);
  }

  function searchAfterPause(text: string) {
    abandon();
    timer.current = setTimeout(() => void search(text), TYPING_PAUSE);
  }

  /** Where a city lies; nothing if that is unknown, or if something else was asked meanwhile. */
  async function locate({ place_id }: PlacePrediction) {
    abandon();
    const asked = question.current;
    const details = await fetchPlaceDetails(place_id, 'geometry').catch((error) =>
      console.error('Error fetching place details:', error),
    );
    return asked === question.current ? details?.geometry?.location : undefined;
  }

  return { predictions, isSlow, search, searchAfterPause, locate, clear };
}
