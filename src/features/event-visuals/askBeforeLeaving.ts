import { alert } from '@/platform/dialogs/alert';

export const askBeforeLeaving = (leave: () => void) =>
  alert('Are you sure?', 'You will lose any unsaved changes', [
    { text: 'Leave', style: 'destructive', onPress: leave },
    { text: 'Keep editing', style: 'default' },
  ]);
