import { alert } from '@/platform/dialogs/alert';

export const showCancelRSVPAlert = ({ onConfirm, onCancel }: { onConfirm: () => void; onCancel?: () => void }) =>
  alert('Cancel your RSVP?', "You'll lose your spot. You can RSVP again later if space is still available.", [
    { text: 'Back', style: 'cancel', onPress: onCancel },
    { text: 'Confirm', style: 'destructive', onPress: onConfirm },
  ]);
