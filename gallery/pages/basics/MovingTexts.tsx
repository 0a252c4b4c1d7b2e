/*
 * Shows a marquee and a number counting from 0 to 1240, with a button to run the count again.
 */
import { useState } from 'react';
import { VexoMarquee } from '@/ui/controls/VexoMarquee';
import { Button } from '@/ui/foundation/press/Button';
import { CountingNumber } from '@/ui/foundation/text/CountingNumber';
import { Text } from '@/ui/foundation/text/Text';
import { Specimen } from '../../Specimen';

/**
 * Two decimals at every step keep the format steady during the count: 7.5 gives $7.50 and 1240
 * gives $1240.00.
 */
const dollars = (amount: number) => `$${amount.toFixed(2)}`;

export function MovingTexts() {
  // Used as the key of CountingNumber: a new key makes React mount a fresh one, which counts from
  // the start, whereas unchanged props would leave the old one in place.
  const [round, setRound] = useState(0);
  return (
    <>
      <Specimen name="VexoMarquee">
        <VexoMarquee>
          <Text variant="h5">Doors at ten · Last entry at two</Text>
        </VexoMarquee>
      </Specimen>
      <Specimen name="CountingNumber">
        <Text variant="h5">
          <CountingNumber key={round} from={0} to={1240} format={dollars} />
        </Text>
        <Button size="sm" variant="outline" onPress={() => setRound(round + 1)}>
          <Text>Again</Text>
        </Button>
      </Specimen>
    </>
  );
}
