/*
 * Renders two switch controls in their variants, all fed from one boolean. The bare Switch takes
 * checked and onCheckedChange while LabeledSwitch takes value and onChange, so the component
 * shapes the same state into both pairs of props. A change in one enabled control therefore shows
 * in the others too, including the disabled ones; the skeletons get no state at all.
 */
import { useState } from 'react';
import { LabeledSwitch, Switch } from '@/ui/controls/labeled-switch/LabeledSwitch';
import { Row } from '@/ui/foundation/layout/stacks';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Dark } from '../../Dark';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

export function Switches() {
  const report = useReport();
  const [isOn, setOn] = useState(true);
  // Spread into each LabeledSwitch, so they move together.
  const state = {
    value: isOn,
    onChange: (next: boolean) => {
      // Changes made through a LabeledSwitch are reported; the bare switches set the state without
      // a report.
      report('onChange', next);
      setOn(next);
    },
  };
  // Mirrors isOn, negated both on the way out and on the way back. While isOn is true this switch
  // is off; turning it on passes true, which stores false, and it then reads as on. With one
  // negation missing, a press would store the value already held and nothing would move.
  const other = { checked: !isOn, onCheckedChange: (next: boolean) => setOn(!next) };
  return (
    <>
      <Specimen name="Switch: on, off, disabled">
        <Row>
          <Switch aria-label="One" checked={isOn} onCheckedChange={setOn} />
          <Switch aria-label="The other" {...other} />
          <Switch aria-label="Disabled, on" checked={isOn} onCheckedChange={setOn} disabled />
          <Switch aria-label="Disabled, off" {...other} disabled />
        </Row>
      </Specimen>
      <Dark>
        <Specimen name="LabeledSwitch: plain, with a tooltip, loading, disabled">
          <LabeledSwitch label="SMS Alerts" {...state} />
          <LabeledSwitch label="Connect Spotify" toolTipText="Shows events by artists you listen to." {...state} />
          <LabeledSwitch label="Connect Spotify" toolTipText="Hidden for now" loading {...state} />
          <LabeledSwitch label="Show events I'm attending" toolTipText="Your profile is hidden." disabled {...state} />
        </Specimen>
        <Specimen name="warning; a label of its own colour and size that needs two lines">
          <LabeledSwitch label="Enable In-Person Payments" toolTipText="Finish your payouts." warning {...state} />
          <LabeledSwitch
            label="Let everybody who bought a ticket see who else is going"
            labelVariants={['small', 'bold']}
            labelStyle={{ color: Colors.secondary }}
            loading
            {...state}
          />
        </Specimen>
        <Specimen name="LabeledSwitch.Skeleton">
          <LabeledSwitch.Skeleton label="SMS Alerts" />
          <LabeledSwitch.Skeleton />
          <LabeledSwitch.Skeleton switchPosition={false} />
        </Specimen>
      </Dark>
    </>
  );
}
