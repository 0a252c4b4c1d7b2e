/*
 * Shows a slider with one limit and a slider with two, both fed from the same list of stops. The
 * page holds the chosen stops and writes them into the titles, so a move can be read there.
 */
import { useState } from 'react';
import { MaxSelector } from '@/ui/controls/range/MaxSelector';
import { RangeSelector } from '@/ui/controls/range/RangeSelector';
import type { SelectorKey } from '@/ui/controls/range/stops';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Dark } from '../../Dark';
import { Specimen } from '../../Specimen';

/**
 * Listed in rising order with 'infinity' last. The start values below, 25, 10 and 'infinity', are
 * all taken from this list.
 */
const stops: SelectorKey[] = [0, 10, 25, 50, 'infinity'];
/**
 * Built once outside the component, so the array stays the same object from render to render.
 */
const options = stops.map((key) => ({ key }));

export function RangeSliders() {
  const [limit, setLimit] = useState<SelectorKey>(25);
  const [min, setMin] = useState<SelectorKey>(10);
  const [max, setMax] = useState<SelectorKey>('infinity');
  return (
    <Dark>
      <Specimen name={`MaxSelector: up to ${limit}`}>
        <MaxSelector label="price" options={options} max={limit} onChangeMax={setLimit} />
      </Specimen>
      <Specimen name={`RangeSelector, in a colour: ${min} to ${max}`}>
        <RangeSelector
          label="price"
          options={options}
          min={min}
          max={max}
          onChangeMin={setMin}
          onChangeMax={setMax}
          color={Colors.pink}
        />
      </Specimen>
    </Dark>
  );
}
