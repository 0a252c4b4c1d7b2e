/*
 * Shows the three kinds of message that appear over a page: toasts, alerts and dialogs. Toasts and
 * alerts are opened by a function call from a button, while a dialog is built from nested parts
 * and opened by its DialogTrigger. The answers of the alerts and the open state of one dialog go
 * to report, so their callbacks can be read in the panel.
 */
import { alert } from '@/platform/dialogs/alert';
import {
  Dialog,
  DialogClose,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
  DialogTrigger,
} from '@/ui/foundation/overlays/Dialog';
import { type ToastType, useToast } from '@/ui/foundation/overlays/Toast';
import { Button } from '@/ui/foundation/press/Button';
import { Text } from '@/ui/foundation/text/Text';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * Partial, because a type may go without a subtitle: looking up 'success' gives undefined, and
 * that toast is shown with its title alone. The one entry is long, so that the text needs more
 * room than a title does.
 */
const subtitles: Partial<Record<ToastType, string>> = {
  error: 'The organizer has closed the door sale. Ask at the entrance for the tickets that are left.',
};

function Toasts() {
  const { showToast } = useToast();
  // The `as const` keeps the four strings as literals. As plain strings they would neither fit
  // showToast's type nor index subtitles.
  return (['success', 'error', 'warning', 'info'] as const).map((type) => (
    <Button
      key={type}
      variant="outline"
      onPress={() => showToast({ type, title: `This is a toast of type ${type}`, subtitle: subtitles[type] })}
    >
      <Text>{`Toast: ${type}`}</Text>
    </Button>
  ));
}

function Alerts() {
  const report = useReport();
  // Makes one alert button that reports its own label, so pressing "Stay" prints "Stay" in the
  // panel. Without a style the field is undefined, as for "Save and leave".
  const answer = (text: string, style?: 'cancel' | 'destructive') => ({ text, style, onPress: () => report(text) });
  // Each key serves as the button's label and its React key, so it must be unique. The entries are
  // functions because the alert may open only at the press, not while rendering. 'one button'
  // passes no button list and therefore reports nothing.
  const alerts = {
    'one button': () => alert('Link copied'),
    'two buttons': () =>
      alert('Delete this event?', 'Everybody who holds a ticket gets their money back.', [
        answer('Cancel', 'cancel'),
        answer('Delete', 'destructive'),
      ]),
    'three buttons': () =>
      alert('Leave the page', 'Your changes are not saved.', [
        answer('Save and leave'),
        answer('Discard changes', 'destructive'),
        answer('Stay', 'cancel'),
      ]),
  };
  return Object.entries(alerts).map(([name, open]) => (
    <Button key={name} variant="outline" onPress={open}>
      {`Alert: ${name}`}
    </Button>
  ));
}

/**
 * Both footer buttons close through DialogClose and have no onPress here, so the panel shows the
 * change of the open state but not which of the two was pressed. With asChild the Button itself
 * serves as the trigger or the closer, instead of being wrapped in another pressable.
 */
function OptIn() {
  const report = useReport();
  return (
    <Dialog onOpenChange={(open) => report('onOpenChange', open)}>
      <DialogTrigger asChild>
        <Button variant="outline">Dialog with buttons</Button>
      </DialogTrigger>
      <DialogContent hideCloseButton duration={500}>
        <DialogHeader>
          <DialogTitle>Get text alerts</DialogTitle>
          <DialogDescription>Hear first when the next night goes on sale.</DialogDescription>
        </DialogHeader>
        <DialogFooter>
          <DialogClose asChild>
            <Button>Count me in</Button>
          </DialogClose>
          <DialogClose asChild>
            <Button variant="ghost">Not now</Button>
          </DialogClose>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
}

/**
 * The first dialog passes neither onOpenChange nor options for its content, which shows the
 * defaults beside the adjusted one in OptIn.
 */
export const Overlays = () => (
  <>
    <Specimen name="Toasts">
      <Toasts />
    </Specimen>
    <Specimen name="Alerts">
      <Alerts />
    </Specimen>
    <Specimen name="Dialogs">
      <Dialog>
        <DialogTrigger asChild>
          <Button variant="outline">Dialog</Button>
        </DialogTrigger>
        <DialogContent>
          <DialogTitle>Service fee</DialogTitle>
          <DialogDescription>It pays for the card, the ticket and the people at the door.</DialogDescription>
        </DialogContent>
      </Dialog>
      <OptIn />
    </Specimen>
  </>
);
