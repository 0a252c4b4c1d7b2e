import {
  adjustForContrastBehindText,
  brighten,
  calculateContrast,
  checkIfColorIsDark,
  ensureLightColor,
  getColorInformationFromVibrantColor,
  getContrastingTextColor,
  luminance,
  setOpacity,
  toHex,
  toRGB,
  toRGBA,
  validateFormat,
} from './colorMath';

test('a text that is no colour throws before anything else happens', () => {
  expect(() => toHex('nope')).toThrow('Invalid color format: nope');
  expect(() => setOpacity('', 2)).toThrow('Invalid color format: ');
  expect(() => validateFormat('#fff', 'rgb')).toThrow('Invalid color format, expected rgb but got hex');
});

test('an alpha replaces the colour’s own', () => {
  expect(toRGBA('#FFCC0080', 0.5)).toBe('rgba(255,204,0,0.5)');
  expect(toRGB('#FFCC0080')).toBe('rgb(255, 204, 0)');
  expect(setOpacity('#FFCC00', 0)).toBe('#ffcc0000');
  expect(setOpacity('#FFCC00', 1.2)).toBe('#FFCC00');
});

test.each([
  ['#000000', true],
  ['#777777', true],
  ['#FF0000', true],
  ['#BBBBBB', true],
  ['#BCBCBC', false],
  ['#FFCC00', false],
])('%s is dark: %s', (color, dark) => {
  expect(checkIfColorIsDark(color)).toBe(dark);
  expect(getContrastingTextColor(color)).toBe(dark ? '#FFFFFF' : '#000000');
});

test('a colour exactly at the threshold is neither dark nor light enough', () => {
  const threshold = luminance('#BBBBBB');
  expect(checkIfColorIsDark('#BBBBBB', { threshold })).toBe(false);
  expect(ensureLightColor('#BBBBBB', threshold)).not.toBe('#BBBBBB');
});

test('perceived brightness runs to 100', () => {
  expect(luminance('#FFFFFF', false)).toBe(100);
  expect(luminance('#131316FF', false)).toBeLessThan(50);
});

test('without a flyer’s colour, buttons are dark with white text', () => {
  expect(getColorInformationFromVibrantColor()).toEqual({
    textColor: '#FFFFFF',
    buttonBackgroundColor: '#131316FF',
    lightMode: false,
  });
  expect(brighten('#000000', '50%')).toBe('#808080');
});

test('an accent colour is moved until the text on it can be read, and no further', () => {
  expect(adjustForContrastBehindText('#FFCC00', '#ffffff')).toBe('#876d00');
  expect(calculateContrast('#876d00', '#ffffff')).toBeCloseTo(4.98, 2);
  expect(adjustForContrastBehindText('#FFCC00', '#000000')).toBe('#FFCC00');
});
