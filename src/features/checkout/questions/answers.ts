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
  /** Its key, once it was sent. */
  url?: string;
}

/** Texts, ticked options, the key of a stored file or a chosen file, by the question's id. */
export type AnswerForm = Record<string, string | CheckboxAnswers | ChosenFile | undefined>;

/** What each kind of question gets. */
export interface QuestionProps {
  response: CheckoutQuestion;
  control: Control<AnswerForm>;
  palette: EventPagePalette;
}

/** The stored answers, or those that were typed before. */
export const toForm = (questions: CheckoutQuestion[], typed: AnswerForm = {}): AnswerForm =>
  Object.fromEntries(questions.map((question) => [question.fieldId, toFormValue(question, typed[question.fieldId])]));

function toFormValue(question: CheckoutQuestion, typed: AnswerForm[string]) {
  const { type, options = [], answer = '', answers = [], url = '' } = question;
  if (type === 'checkboxes') {
    const ticked = typed as CheckboxAnswers | undefined;
    return Object.fromEntries(options.map((option) => [option, ticked ? !!ticked[option] : answers.includes(option)]));
  }
  if (type === 'file_upload') {
    // A key belongs to one cart alone, which knows it. An empty text is a file that was taken back.
    const isKey = typeof typed === 'string' && typed !== '';
    return isKey ? url : (typed ?? url);
  }
  return type === 'dropdown' ? ifOffered(question, typed ?? answer) : (typed ?? answer);
}

/** The organizer may have taken an option away. Nobody sees it any more, so it is no answer. */
const ifOffered = ({ options = [] }: CheckoutQuestion, choice: AnswerForm[string]) =>
  options.find((option) => option === choice) ?? '';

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
    if (typeof value === 'string') return { ...question, url: value };
    const file = value as ChosenFile;
    return file.url && file.url === question.url ? question : { ...question, url: await upload(file) };
  }
  if (type === 'dropdown') return { ...question, answer: ifOffered(question, value) };
  return type === 'input' ? { ...question, answer: value as string } : question;
}
