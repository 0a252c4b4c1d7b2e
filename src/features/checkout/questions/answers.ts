import type { Control } from 'react-hook-form';
import type { EventPagePalette } from '@/features/event-look/getEventPagePalette';
import type { CheckboxAnswers } from '@/ui/controls/choice/CheckboxGroup';
import type { CheckoutQuestion } from '../cart';

/** A file that is still on this device. */
export interface ChosenFile {
  name: string;
  /** The file's content. */
  dataUrl: string;
  isImage: boolean;
}

/** Texts, ticked options, the key of a stored file or a chosen file, by the question's id. */
export type AnswerForm = Record<string, string | CheckboxAnswers | ChosenFile | undefined>;

/** What each kind of question gets. */
export interface QuestionProps {
  response: CheckoutQuestion;
  control: Control<AnswerForm>;
  palette: EventPagePalette;
}

/** The stored answers, or those that were typed before. A file that was sent belongs to its cart alone. */
export const toForm = (questions: CheckoutQuestion[], typed: AnswerForm = {}): AnswerForm =>
  Object.fromEntries(
    questions.map((question) => {
      const answer = typed[question.fieldId];
      const isSent = question.type === 'file_upload' && !!answer && (!!question.url || typeof answer === 'string');
      return [question.fieldId, answer === undefined || isSent ? toFormValue(question) : answer];
    }),
  );

function toFormValue({ type, options = [], answer = '', answers = [], url = '' }: CheckoutQuestion) {
  if (type === 'checkboxes') return Object.fromEntries(options.map((option) => [option, answers.includes(option)]));
  return type === 'file_upload' ? url : answer;
}

/** The question with what the form says. Chosen files are stored first, and an empty text takes a stored one back. */
export async function toAnswer(
  question: CheckoutQuestion,
  value: AnswerForm[string],
  upload: (file: ChosenFile) => Promise<string>,
): Promise<CheckoutQuestion> {
  const { type, options = [] } = question;
  if (value === undefined) return question;
  if (type === 'checkboxes') {
    const ticked = value as CheckboxAnswers;
    return { ...question, answers: options.filter((option) => ticked[option]) };
  }
  if (type === 'file_upload') {
    return { ...question, url: typeof value === 'string' ? value : await upload(value as ChosenFile) };
  }
  return type === 'input' || type === 'dropdown' ? { ...question, answer: value as string } : question;
}
