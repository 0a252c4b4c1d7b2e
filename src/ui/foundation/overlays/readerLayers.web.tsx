import type { PropsWithChildren } from 'react';

// The browser's readers go by `aria-modal`, and `FocusScope` moves them.
export const useReaderEntry = () => null;
export const useReaderLayer = () => ({});

export const PageLayer = ({ children }: PropsWithChildren) => children;
