import * as lucide from 'lucide-react-native';
import { iconWithClassName } from './iconWithClassName';

export const X = iconWithClassName(lucide.X);
export const Bell = iconWithClassName(lucide.Bell);
export const BellOff = iconWithClassName(lucide.BellOff);
export const BellRing = iconWithClassName(lucide.BellRing);
