import { type ClassValue, clsx } from 'clsx';
import { extendTailwindMerge } from 'tailwind-merge';
import { FONT_ROLES } from './theme';

const merge = extendTailwindMerge({ extend: { theme: { font: Object.keys(FONT_ROLES) } } });

/** Joins class names; where two set the same property, the later one wins. */
export const cn = (...classes: ClassValue[]) => merge(clsx(classes));
