import { type RefObject, useLayoutEffect } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

/** A browser's field has two lines unless it is told otherwise. In Safari and Firefox it doesn't grow by itself. */
export function useGrowingField(field: RefObject<TextInput | null>) {
  useLayoutEffect(() => {
    const element = field.current as unknown as HTMLElement | null;
    if (!element || CSS.supports('field-sizing', 'content')) return;
    element.style.height = 'auto';
    element.style.height = `${element.scrollHeight}px`;
  });
  return { multiline: true, rows: 1, style: { fieldSizing: 'content' } } as Pick<TextInputProps, 'multiline' | 'style'>;
}
