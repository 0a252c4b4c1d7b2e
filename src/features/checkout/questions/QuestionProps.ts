import type { Control } from 'react-hook-form';
import type { EventPagePalette } from '@/features/event-look/getEventPagePalette';
import type { CheckoutQuestion } from '../cart/records';
import type { AnswerForm } from './answers';

/** What each kind of question gets. */
export interface QuestionProps {
  response: CheckoutQuestion;
  control: Control<AnswerForm>;
  palette: EventPagePalette;
}
