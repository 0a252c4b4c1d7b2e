import type { ComponentType } from 'react';

// Every file in a folder of gallery/pages is a page of the gallery: it exports one component of its own name.
const files = require.context('./pages', true, /\.tsx$/);

export const pages = files.keys().map((key: string) => {
  const [, subject, name] = key.replace(/\.tsx$/, '').split('/');
  const Page: ComponentType = files(key)[name];
  return { subject, name, Page };
});
