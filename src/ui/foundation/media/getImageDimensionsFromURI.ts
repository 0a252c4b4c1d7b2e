/** The size in a picture's file name: 1080x1350.jpg. */
export function getImageDimensionsFromURI(uri: string) {
  const fileName = uri.slice(uri.lastIndexOf('/') + 1);
  const [width, height = Number.NaN] = fileName
    .split('.')[0]
    .split('x')
    .map((text) => Number.parseInt(text, 10));
  if (Number.isNaN(width) || Number.isNaN(height)) return undefined;
  console.debug('Found image dimensions from URL', width, height);
  return { width, height, aspectRatio: width / height };
}
