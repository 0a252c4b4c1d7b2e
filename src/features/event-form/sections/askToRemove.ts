import { alert } from '@/platform/dialogs/alert';

export const askToRemove = (question: string, remove: () => void) =>
  alert(question, '', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Remove', style: 'destructive', onPress: remove },
  ]);
