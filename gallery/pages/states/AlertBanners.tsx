/*
 * Shows the Alert banner with and without an icon, in its destructive variant, and under outside
 * control with a time limit. Only the last one is tied to state: a button flips isOpen, which the
 * banner receives as `open`. Its handleDismiss goes to report, so the callback can be seen in the
 * panel.
 */
import { CircleCheck, TriangleAlert } from 'lucide-react-native';
import { useState } from 'react';
import { Alert, AlertDescription, AlertTitle } from '@/ui/controls/alert/AlertBanner';
import { Icon } from '@/ui/foundation/icons/Icon';
import { Button } from '@/ui/foundation/press/Button';
import { Text } from '@/ui/foundation/text/Text';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

export function AlertBanners() {
  const report = useReport();
  // Starts as true, so the timed banner is there when the page opens. The button names what a
  // press will do: "Close" while isOpen is true, "Open" otherwise.
  const [isOpen, setOpen] = useState(true);
  // Two long titles show both treatments: by default the text is cut at one line, and
  // truncate={false} lets it wrap. The duration is in milliseconds, 3000 for the 3 seconds in the
  // specimen's name.
  return (
    <>
      <Specimen name="with an icon, without one">
        <Alert icon={<Icon as={CircleCheck} size={20} />}>
          <AlertTitle>You're off the waitlist!</AlertTitle>
          <AlertDescription>Claim your tickets within 14 minutes.</AlertDescription>
        </Alert>
        <Alert>
          <AlertTitle>A title that is much longer than the banner is wide gets cut at its end</AlertTitle>
          <AlertDescription>Any text inside takes the banner's colour.</AlertDescription>
        </Alert>
      </Specimen>
      <Specimen name="destructive">
        <Alert
          variant="destructive"
          dismissible
          icon={<Icon as={TriangleAlert} size={20} className="text-destructive" />}
        >
          <AlertTitle truncate={false}>A title that may take more than one line when it has a lot to say</AlertTitle>
          <AlertDescription>The payment was declined.</AlertDescription>
        </Alert>
      </Specimen>
      <Specimen name="dismissible, closes itself after 3 seconds">
        <Button variant="outline" onPress={() => setOpen(!isOpen)}>
          <Text>{isOpen ? 'Close' : 'Open'}</Text>
        </Button>
        <Alert dismissible open={isOpen} duration={3000} handleDismiss={() => report('handleDismiss')}>
          <AlertTitle>Saved</AlertTitle>
          <AlertDescription>Nothing else to do here.</AlertDescription>
        </Alert>
      </Specimen>
    </>
  );
}
