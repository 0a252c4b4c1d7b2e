import type { ComponentType } from 'react';

// Every file of gallery/pages is a page of the gallery: it exports one component of its own name.
const files = require.context('./pages', false, /\.tsx$/);

export const pages: Record<string, ComponentType> = Object.fromEntries(
  files.keys().map((key: string) => {
    const name = key.slice(2, -'.tsx'.length);
    return [name, files(key)[name]];
  }),
);
