import { getImageDimensionsFromURI } from './getImageDimensionsFromURI';

test.each([
  ['https://vexo.test/1080x1350.jpg?v=2', { width: 1080, height: 1350, aspectRatio: 0.8 }],
  ['1080x1920', { width: 1080, height: 1920, aspectRatio: 0.5625 }],
  ['https://vexo.test/flyer-1080x1350.jpg', undefined],
  ['https://vexo.test/avatar.png', undefined],
  ['https://vexo.test/', undefined],
])('the size in the name of %s', (uri, dimensions) => {
  jest.spyOn(console, 'debug').mockImplementation();
  expect(getImageDimensionsFromURI(uri)).toEqual(dimensions);
});
