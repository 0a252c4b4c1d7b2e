import { alert } from '@/platform/dialogs/alert';

export const showDeclineWaitlistOfferAlert = (onDecline: () => void, onCancel?: () => void) =>
  alert(
    'Decline waitlist offer?',
    'You will no longer be able to purchase these tickets and will need to rejoin the waitlist.',
    [
      { text: 'Cancel', style: 'cancel', onPress: onCancel },
      { text: 'Decline', onPress: onDecline },
    ],
  );
