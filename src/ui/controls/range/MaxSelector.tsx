import { useComponentSize } from '@/ui/foundation/layout/useComponentSize';
import { normalize } from '@/ui/foundation/tokens/measures';
import { Marker } from './Marker';
import { fromRightEnd, indexOfStop, type SelectorKey, type SelectorOption, useSelectorSnapPoints } from './stops';
import { Track } from './Track';
import { useMarkerOffset } from './useMarkerOffset';

export const ROOT_MAX_SELECTOR_HEIGHT = normalize(70);

interface Props {
  /** What is chosen, for screen readers: "price". */
  label: string;
  options: SelectorOption[];
  max: SelectorKey;
  onChangeMax: (key: SelectorKey) => void;
  onDragChangeMax?: (key: SelectorKey) => void;
  color?: string;
}

/** Picks an upper bound from a few stops. */
export function MaxSelector({ label, options, max, onChangeMax, onDragChangeMax, color }: Props) {
  const index = indexOfStop(options, max);
  if (index < 0) throw new Error('Max value not found in options array.');

  const { size, onLayout } = useComponentSize();
  const snapPoints = fromRightEnd(
    useSelectorSnapPoints({ numOptions: options.length, width: size?.width || undefined }),
  );
  const { offset, headFor } = useMarkerOffset(snapPoints[index]);

  function report(stop: number) {
    headFor(snapPoints[stop]);
    onChangeMax(options[stop].key);
  }

  return (
    <Track height={ROOT_MAX_SELECTOR_HEIGHT} color={color} upper={offset} onLayout={onLayout}>
      <Marker
        // A new width moves the marker past stops, and that is no drag.
        key={size?.width}
        label={`Highest ${label}`}
        value={max}
        index={index}
        offset={offset}
        allSnapPoints={snapPoints}
        validSnapPoints={snapPoints}
        onChange={report}
        onDragChange={(stop) => onDragChangeMax?.(options[stop].key)}
      />
    </Track>
  );
}
