import { alert } from '@/platform/dialogs/alert';

export const showLeaveWaitlistAlert = (onLeave: () => void, onCancel?: () => void) =>
  alert('Leave the waitlist?', 'You’ll give up your place in the queue and miss out on ticket offers.', [
    { text: 'Cancel', style: 'cancel', onPress: onCancel },
    { text: 'Leave', onPress: onLeave },
  ]);
