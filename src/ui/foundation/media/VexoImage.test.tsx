import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { openEdges } from './openEdges';
import { type ImageTransformOptions, processVexoImageProps, VexoImage } from './VexoImage';

const picture = 'https://pictures.example/flyer.jpg?v=2';

const resizedWith = (options?: ImageTransformOptions) => {
  const { source } = processVexoImageProps({ source: { uri: picture, width: 9 } }, options);
  return source as { uri: string; cacheKey?: string };
};

test.each<[ImageTransformOptions | undefined, string]>([
  [undefined, 'quality=85,fit=scale-down,width=640,format=webp'],
  [{ width: 100, height: 100 }, 'quality=85,fit=scale-down,width=100,format=webp,height=100'],
  [{ saturation: 0, fit: undefined }, 'quality=85,width=640,format=webp,saturation=0'],
])('the server resizes with %j', (options, expected) => {
  const { uri, cacheKey } = resizedWith(options);
  expect(uri).toMatch(new RegExp(`/cdn-cgi/image/${expected}/https://pictures.example/flyer.jpg\\?v=2$`));
  expect(cacheKey).toBe(uri.split('?')[0]);
});

test('leaves alone what the server cannot or need not resize', () => {
  for (const source of [7, null, undefined, {}, { uri: 'file:///a.jpg' }, { uri: 'data:image/png;base64,' }]) {
    expect(processVexoImageProps({ source }).source).toBe(source);
  }
  const { uri } = resizedWith();
  expect(processVexoImageProps({ source: { uri } }, { width: 1 }).source).toMatchObject({ uri });
});

test('an event without a flyer shows a blur in its place', () => {
  render(<VexoImage source={{ uri: '' }} placeholder="" />);
  const { source, placeholder } = screen.UNSAFE_getByType(Image).props;
  expect(source).toBeNull();
  expect(placeholder.blurhash).not.toBe('');
});

test.each([
  [1, 'vertical', [0.1, 0.22, 0.78, 0.9]],
  [0.5, 'horizontal', [0.1875, 0.28125, 0.71875, 0.8125]],
])('a picture of ratio %d fades out at its open edges', (ratio, axis, stops) => {
  const edges = openEdges(ratio, 0.8);
  expect(edges.axis).toBe(axis);
  edges.stops.forEach((stop, index) => {
    expect(stop).toBeCloseTo(stops[index]);
  });
});

describe('SmartCropped', () => {
  const layers = () => screen.UNSAFE_getAllByType(Image).map((image) => image.props.contentFit);
  const load = (width: number, height: number) =>
    fireEvent(screen.UNSAFE_getAllByType(Image)[0], 'load', { source: { width, height } });

  test('shows a picture of another shape whole, over a blurred copy, and forgets it when the row is reused', () => {
    const onLoad = jest.fn();
    render(<VexoImage.SmartCropped source={{ uri: picture }} onLoad={onLoad} />);
    expect(layers()).toEqual(['cover']);
    load(1000, 1000);
    expect(layers()).toEqual(['cover', 'contain']);
    expect(onLoad).toHaveBeenCalledTimes(1);

    screen.rerender(<VexoImage.SmartCropped source={{ uri: `${picture}3` }} onLoad={onLoad} />);
    expect(layers()).toEqual(['cover']);
  });

  test('fills the box when the shapes are close, or when told to', () => {
    render(<VexoImage.SmartCropped source={{ uri: picture }} />);
    load(84, 100);
    expect(layers()).toEqual(['cover']);
    render(<VexoImage.SmartCropped source={{ uri: picture }} setToCover />);
    load(100, 100);
    expect(layers()).toEqual(['cover']);
  });
});

test('fetches nothing when only the blur hash is wanted', () => {
  render(<VexoImage source={{ uri: picture }} useBlurHashOnly />);
  expect(screen.UNSAFE_getByType(Image).props).toMatchObject({
    source: null,
    placeholder: { blurhash: expect.any(String) },
  });
});
