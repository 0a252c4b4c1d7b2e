import { toRGBA } from './colorMath';
import { Colors } from './colors';

/** The screens that sell at the door are all dark. The inverted colours stand on a chosen row, which is light. */
export const colors = {
  textSecondary: toRGBA(Colors.white, 0.5),
  textTertiary: toRGBA(Colors.white, 0.3),
  backgroundSecondary: '#151515',
  invertedTextSecondary: toRGBA(Colors.black, 0.5),
  invertedTextTertiary: toRGBA(Colors.black, 0.3),
  chosenTicket: '#AEAEB2',
  quietButton: '#1a1a1a',
};

export const DoorTextSize = { total: 60, currency: 50, tutorialTitle: 36, title: 32, note: 12 };
