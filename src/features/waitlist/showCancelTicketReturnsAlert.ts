import { alert } from '@/platform/dialogs/alert';

type Question = { multipleTickets: boolean; onConfirm: () => void; onCancel?: () => void };

export const showCancelTicketReturnsAlert = ({ multipleTickets, onConfirm, onCancel }: Question) =>
  alert(
    multipleTickets ? 'Cancel all returns?' : 'Cancel return?',
    multipleTickets
      ? 'Your selected tickets will be removed from the waitlist and kept by you.'
      : 'Your ticket will be removed from the waitlist and kept by you.',
    [
      { text: 'No', style: 'cancel', onPress: onCancel },
      { text: 'Yes', onPress: onConfirm },
    ],
  );
