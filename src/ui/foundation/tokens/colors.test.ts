import { Colors, Gradients } from './colors';
import { ds24, original } from './ds24';
import { BorderRadius, IconSizing, normalize, Sizing, Spacing } from './measures';

test('the old names carry the values of the current look, and the raw ones where it has none', () => {
  expect(Colors).toMatchObject({
    primary: '#FFFFFF',
    primaryDark: '#EAAA08FF',
    verified: '#FFCC00',
    greyHalfOpacity: '#777777',
    greyLight: '#C2BFD3FF',
    success: '#66C61CFF',
    opacityFull: '#000000ff',
    'components/misc/tooltip.backgroundColor': '#E0B400',
    palettes: { brand: { 800: '#222222' }, base: { transparent: '#FFFFFF00' } },
  });
  expect(Object.keys(ds24.legacyColors)).toHaveLength(57);
  expect(original.legacyColors.primary.value).toBe('#FFCC00');
  expect(Gradients.background).toEqual(Colors.backGroundGradient);
});

test('a ramp has the steps that it was given, and no others', () => {
  // @ts-expect-error
  expect(Colors.palettes.brand[500]).toBeUndefined();
});

test('each scale takes its own steps, scaled to the device once', () => {
  expect([Spacing.XS, Spacing.S, Spacing.XL, Spacing['10XL']]).toEqual([4, 6, 16, 128].map(normalize));
  expect([Sizing.XL, Sizing.MEGA]).toEqual([25, 56].map(normalize));
  expect([IconSizing.XL, IconSizing.MEGA]).toEqual([30, 50].map(normalize));
  expect([BorderRadius.L, BorderRadius.MAX]).toEqual([10, 1600].map(normalize));
});
