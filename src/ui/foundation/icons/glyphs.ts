import {
  Bell as BellGlyph,
  BellOff as BellOffGlyph,
  BellRing as BellRingGlyph,
  X as CrossGlyph,
} from 'lucide-react-native';
import { iconWithClassName } from './iconWithClassName';

export const X = iconWithClassName(CrossGlyph);
export const Bell = iconWithClassName(BellGlyph);
export const BellOff = iconWithClassName(BellOffGlyph);
export const BellRing = iconWithClassName(BellRingGlyph);
