/*
 * Shows the hold-to-confirm button with its default timing, with its own duration, colours and
 * armed text, and in its single-use and disabled forms. Each sample passes a different word to
 * report from onRelease, so the output tells which button completed its hold.
 */
import { ConsequentialActionButton } from '@/ui/controls/hold-button/ConsequentialActionButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Dark } from '../../Dark';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * The sample durations are in milliseconds: 1000 matches the "one second" in its heading and 500
 * keeps the last samples quick to try. The last enabled sample passes an element instead of a
 * string, which exercises children that the button can't treat as plain text.
 */
export function HoldButtons() {
  const report = useReport();
  return (
    <Dark>
      <Specimen name="hold two seconds, then lift">
        <ConsequentialActionButton onRelease={() => report('released')}>Cancel event</ConsequentialActionButton>
      </Specimen>
      <Specimen name="dark, one second, own colours and armed text">
        <ConsequentialActionButton
          variant="dark"
          pressDuration={1000}
          fromBackgroundColor={Colors.backgroundDark}
          toBackgroundColor={Colors.danger}
          fromTextColor={Colors.danger}
          toTextColor={Colors.white}
          armedText="Let go to delete"
          onRelease={() => report('deleted')}
        >
          Delete payout method
        </ConsequentialActionButton>
      </Specimen>
      <Specimen name="once; disabled; a label that is no text">
        <ConsequentialActionButton oneTimeUse pressDuration={500} onRelease={() => report('once')}>
          Only once
        </ConsequentialActionButton>
        <ConsequentialActionButton disabled onRelease={() => report('never')}>
          Disabled
        </ConsequentialActionButton>
        <ConsequentialActionButton pressDuration={500} onRelease={() => report('drawn')}>
          <Paragraph variants="black">Leave the team</Paragraph>
        </ConsequentialActionButton>
      </Specimen>
    </Dark>
  );
}
