import { Children, isValidElement, type PropsWithChildren, type ReactNode } from 'react';

/** The words in a piece of content, for what can only be labelled by a text. */
export const textOf = (content: ReactNode): string =>
  Children.toArray(content)
    .map((child) => (isValidElement<PropsWithChildren>(child) ? textOf(child.props.children) : String(child)))
    .join('');
