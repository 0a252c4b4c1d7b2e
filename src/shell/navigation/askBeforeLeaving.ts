import { alert } from '@/platform/dialogs/alert';
import { isPageGuarded } from '@/platform/input/guardPage';

export const askBeforeLeaving = (leave: () => void) =>
  alert('Are you sure?', 'You will lose any unsaved changes', [
    { text: 'Leave', style: 'destructive', onPress: leave },
    { text: 'Keep editing', style: 'default' },
  ]);

/** For a link or a push message: who taps one doesn't think of what is unfinished in the app. */
export const leaveFromOutside = (leave: () => void) => (isPageGuarded() ? askBeforeLeaving(leave) : leave());
