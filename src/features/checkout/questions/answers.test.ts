import type { CheckoutQuestion } from '../cart';
import { type AnswerForm, toAnswer, toForm } from './answers';

const question = (own: Partial<CheckoutQuestion>) =>
  ({ fieldId: 'q', prompt: 'Why?', required: true, ...own }) as CheckoutQuestion;
const boxes = question({ type: 'checkboxes', options: ['v1.0', 'A/B', 'A?B'], answers: ['A/B'] });
const file = question({ type: 'file_upload', url: 'customCheckoutFields/g/e/c/old.pdf' });
const picture = { name: 'me.png', dataUrl: 'data:image/png;base64,AAAA', isImage: true };
const upload = async () => 'customCheckoutFields/g/e/c/new.png';

test('stored answers fill the form', () => {
  expect(toForm([boxes])).toEqual({ q: { 'v1.0': false, 'A/B': true, 'A?B': false } });
  expect(toForm([file])).toEqual({ q: file.url });
  expect(toForm([question({ type: 'input' })])).toEqual({ q: '' });
});

test('what was typed comes before what is stored, but the key of a file stays in its cart', () => {
  const typed = { q: 'Because' };
  expect(toForm([question({ type: 'input', answer: 'No' })], typed)).toEqual(typed);
  expect(toForm([file], { q: picture })).toEqual({ q: picture });
  expect(toForm([file], { q: '' })).toEqual({ q: '' }); // taken back, and the same tickets have the same cart
  expect(toForm([{ ...file, url: '' }], { q: file.url })).toEqual({ q: '' });
});

test('an option that is no longer offered is chosen by nobody, neither typed nor stored', () => {
  const size = question({ type: 'dropdown', options: ['M'], answer: 'XL' });
  expect(toForm([size])).toEqual({ q: '' });
  expect(toForm([{ ...size, answer: 'M' }], { q: 'XL' })).toEqual({ q: '' });
  expect(toForm([{ ...boxes, options: ['A/B'] }], { q: { 'v1.0': true } })).toEqual({ q: { 'A/B': false } });
});

test.each<[what: string, asked: CheckoutQuestion, value: AnswerForm[string], answer: object]>([
  ['options with any sign in them', boxes, { 'A?B': true, 'v1.0': true }, { answers: ['v1.0', 'A?B'] }],
  ['blanks', question({ type: 'input' }), ' ', { answer: ' ' }],
  ['a choice that is no longer offered', question({ type: 'dropdown', options: ['M'] }), 'XL', { answer: '' }],
  ['a file as it was', file, file.url, { url: file.url }],
  ['a file that was sent', file, { ...picture, url: file.url }, { url: file.url }],
  [
    'a file that was sent for another cart',
    file,
    { ...picture, url: 'old' },
    { url: 'customCheckoutFields/g/e/c/new.png' },
  ],
  ['another file', file, picture, { url: 'customCheckoutFields/g/e/c/new.png' }],
  ['a file that was taken back', file, '', { url: '' }],
])('an answer: %s', async (_, asked, value, answer) =>
  expect(await toAnswer(asked, value, upload)).toEqual({ ...asked, ...answer }),
);
