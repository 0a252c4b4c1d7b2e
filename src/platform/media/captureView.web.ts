import type { RefObject } from 'react';
import type { View } from 'react-native';

const MIN_SCALE = 2; // sharp enough to be posted, also from a desktop

/** The browser draws a copy of the view as an SVG picture, which loads nothing: fonts and pictures go into the copy. */
export async function captureView({ current }: RefObject<View | null>): Promise<string> {
  const view = current as unknown as HTMLElement;
  await waitForAnimations(view);
  const { width, height } = view.getBoundingClientRect();
  const { copy, families, addresses } = copyWithLook(view);
  const fonts = await embedFonts(families);
  await Promise.all(
    [...addresses].map(async ([image, address]) => {
      image.setAttribute('src', await read(address));
      // Safari would draw the view without its pictures.
      image.setAttribute('decoding', 'sync');
      image.removeAttribute('loading');
    }),
  );

  const picture = new Image();
  picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><foreignObject width="100%" height="100%"><style>${fonts}</style>${new XMLSerializer().serializeToString(copy)}</foreignObject></svg>`,
  )}`;
  await picture.decode();

  const scale = Math.max(MIN_SCALE, devicePixelRatio);
  const canvas = Object.assign(document.createElement('canvas'), { width: width * scale, height: height * scale });
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return canvas.toDataURL('image/jpeg', 1);
}

/** Animations that turn for ever are not waited for. */
async function waitForAnimations(view: HTMLElement) {
  const passing = view
    .getAnimations({ subtree: true })
    .filter(({ effect }) => effect?.getComputedTiming().endTime !== Infinity);
  await Promise.allSettled(passing.map(({ finished }) => finished));
  await new Promise(requestAnimationFrame);
}

/** Copies everything in one go, because the page goes on changing while something loads. */
function copyWithLook(view: HTMLElement) {
  const copy = view.cloneNode(true) as HTMLElement;
  const copies = withChildren(copy);
  const families = new Set<string>();
  const addresses = new Map<Element, string>();
  withChildren(view).forEach((original, index) => {
    const style = getComputedStyle(original);
    const look = Array.from(style, (name) => `${name}:${style.getPropertyValue(name)}`);
    copies[index].setAttribute('style', [...look, 'animation:none', 'transition:none'].join(';'));
    for (const family of style.fontFamily.split(',')) families.add(withoutQuotes(family));
    if (original instanceof HTMLImageElement) addresses.set(copies[index], original.currentSrc);
  });
  return { copy, families, addresses };
}

const withChildren = (element: HTMLElement) => [element, ...Array.from(element.querySelectorAll('*'))];

const withoutQuotes = (family: string) => family.trim().replaceAll('"', '');

async function embedFonts(families: Set<string>) {
  const rules = [...Array.from(document.styleSheets), ...document.adoptedStyleSheets].flatMap((sheet) =>
    Array.from(sheet.cssRules),
  );
  const used = rules.filter(
    (rule) =>
      rule instanceof CSSFontFaceRule && families.has(withoutQuotes(rule.style.getPropertyValue('font-family'))),
  );
  const embedded = used.map(async ({ cssText }) => {
    const address = /url\("(.+?)"\)/.exec(cssText)?.[1];
    return address ? cssText.replace(address, await read(address)) : cssText;
  });
  return (await Promise.all(embedded)).join('');
}

async function read(address: string) {
  const blob = await (await fetch(address)).blob();
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
}
