/*
 * Shows the flag gate switched on, with and without its border, switched off, and in its
 * development and non-production forms. The same content goes into each gate, so any difference on
 * screen comes from the gate.
 */
import { FeatureFlagGate } from '@/ui/controls/FeatureFlagGate';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Dark } from '../../Dark';
import { Specimen } from '../../Specimen';

/**
 * One element can stand in several places, since React elements are immutable descriptions.
 */
const content = <Paragraph>Save event</Paragraph>;

/**
 * A bare showChildrenIf means true in JSX.
 */
export function FeatureFlags() {
  return (
    <Dark>
      <Specimen name="Switched on">
        <FeatureFlagGate showChildrenIf showBorder={false}>
          {content}
        </FeatureFlagGate>
      </Specimen>
      <Specimen name="Switched on, with a border">
        <FeatureFlagGate showChildrenIf text="visible to organizers">
          {content}
        </FeatureFlagGate>
      </Specimen>
      <Specimen name="Switched off">
        <FeatureFlagGate showChildrenIf={false}>{content}</FeatureFlagGate>
      </Specimen>
      <Specimen name="In development only">
        <FeatureFlagGate.Dev>{content}</FeatureFlagGate.Dev>
      </Specimen>
      <Specimen name="Not on the production server">
        <FeatureFlagGate.NonProdApi>{content}</FeatureFlagGate.NonProdApi>
      </Specimen>
    </Dark>
  );
}
