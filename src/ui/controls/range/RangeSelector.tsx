import { useEffect, useRef } from 'react';
import { useComponentSize } from '@/ui/foundation/layout/useComponentSize';
import { normalize } from '@/ui/foundation/tokens/measures';
import { Marker } from './Marker';
import { fromRightEnd, indexOfStop, type SelectorKey, type SelectorOption, useSelectorSnapPoints } from './stops';
import { Track } from './Track';
import { useMarkerOffset } from './useMarkerOffset';

export const ROOT_RANGE_SELECTOR_HEIGHT = normalize(70);

interface Props {
  /** What is chosen, for screen readers: "price". */
  label: string;
  options: SelectorOption[];
  min: SelectorKey;
  max: SelectorKey;
  /** Without it the lower marker goes back to `min` when it is let go. */
  onChangeMin?: (key: SelectorKey) => void;
  onChangeMax: (key: SelectorKey) => void;
  color?: string;
}

/** Picks a lower and an upper bound from a few stops. They may meet, and never rest crossed. */
export function RangeSelector({ label, options, min, max, onChangeMin, onChangeMax, color }: Props) {
  const maxIndex = indexOfStop(options, max);
  const minIndex = Math.min(indexOfStop(options, min), maxIndex);

  const { size, onLayout } = useComponentSize();
  const lowerPoints = useSelectorSnapPoints({ numOptions: options.length, width: size?.width || undefined });
  const upperPoints = fromRightEnd(lowerPoints);
  const lower = useMarkerOffset(lowerPoints[minIndex]);
  const upper = useMarkerOffset(upperPoints[maxIndex]);

  // Two thumbs let go at once: the second report comes before the caller has answered the first.
  const chosen = useRef({ minIndex, maxIndex });

  useEffect(() => {
    chosen.current = { minIndex, maxIndex };
  }, [minIndex, maxIndex]);

  function reportMin(stop: number) {
    const index = onChangeMin ? Math.min(stop, chosen.current.maxIndex) : minIndex;
    if (index !== stop) lower.offset.set(lowerPoints[index]);
    lower.headFor(lowerPoints[index]);
    chosen.current.minIndex = index;
    onChangeMin?.(options[index].key);
  }

  function reportMax(stop: number) {
    const index = Math.max(stop, chosen.current.minIndex);
    if (index !== stop) upper.offset.set(upperPoints[index]);
    upper.headFor(upperPoints[index]);
    chosen.current.maxIndex = index;
    onChangeMax(options[index].key);
  }

  return (
    <Track
      height={ROOT_RANGE_SELECTOR_HEIGHT}
      color={color}
      lower={lower.offset}
      upper={upper.offset}
      onLayout={onLayout}
    >
      <Marker
        start
        label={`Lowest ${label}`}
        value={options[minIndex].key}
        index={minIndex}
        offset={lower.offset}
        allSnapPoints={lowerPoints}
        validSnapPoints={lowerPoints.slice(0, maxIndex + 1)}
        onChange={reportMin}
      />
      <Marker
        label={`Highest ${label}`}
        value={max}
        index={maxIndex}
        offset={upper.offset}
        allSnapPoints={upperPoints}
        validSnapPoints={upperPoints.slice(minIndex)}
        onChange={reportMax}
      />
    </Track>
  );
}
