/*
 * Draws the design tokens directly from the token objects, so that a colour added there appears
 * here without further work. Single colours share one kind of swatch, while ramps, gradients and
 * accent pairs have markup of their own because each of them combines several colours. The roles
 * follow the current theme; the other lists are the same in both.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { useUniwind } from 'uniwind';
import { Text } from '@/ui/foundation/text/Text';
import { adjustForContrastBehindText, getContrastingTextColor } from '@/ui/foundation/tokens/colorMath';
import { Colors, Gradients } from '@/ui/foundation/tokens/colors';
import { THEME } from '@/ui/foundation/tokens/theme';
import { Specimen } from '../../Specimen';

/**
 * Leaves in `named` only what Swatches can take, a record of plain colour strings. The ramps and
 * instagramGradient return in sections of their own, while backGroundGradient is dropped. Another
 * entry of Colors that isn't a single colour would have to be taken out here as well.
 */
const { palettes, backGroundGradient: _, instagramGradient, ...named } = Colors;

// Long names break between their words.
const breakable = (name: string) => name.replace(/[a-z](?=[A-Z])|[/.]/g, '$&\u200b');

/**
 * The label goes through breakable, which puts a zero-width space after a lower-case letter that
 * precedes a capital, and after a slash or dot. 'greyLight' can then wrap as 'grey' and 'Light'
 * within a third of the width, and looks unchanged when it fits.
 */
function Swatch({ name, color }: { name: string; color: string }) {
  return (
    <View className="w-1/3 gap-1 pr-2 pb-3">
      <View className="h-12 rounded-lg border border-border" style={{ backgroundColor: color }} />
      <Text className="text-muted-foreground text-xs">{breakable(name)}</Text>
    </View>
  );
}

/**
 * The negative margin cancels the right padding of the last swatch in a row, so that three
 * swatches reach the full width.
 */
const Swatches = ({ colors }: { colors: Record<string, string> }) => (
  <View className="-mr-2 flex-row flex-wrap">
    {Object.entries(colors).map(([name, color]) => (
      <Swatch key={name} name={name} color={color} />
    ))}
  </View>
);

export function Colours() {
  // THEME is indexed by this value, so a theme of any other name is narrowed to dark.
  const mode = useUniwind().theme === 'light' ? 'light' : 'dark';
  // The radius is not a colour and would make no sense as a swatch.
  const { radius: __, ...roles } = THEME[mode];
  return (
    <>
      <Specimen name={`Roles of the ${mode} theme`}>
        <Swatches colors={roles} />
      </Specimen>
      <Specimen name="Colors">
        <Swatches colors={named} />
      </Specimen>
      <Specimen name="Ramps">
        {Object.entries(palettes).map(([name, ramp]) => (
          <View key={name} className="gap-1">
            <View className="h-10 flex-row overflow-hidden rounded-lg border border-border">
              {Object.entries(ramp).map(([step, color]) => (
                <View key={step} className="flex-1 items-center justify-center" style={{ backgroundColor: color }}>
                  <Text className="text-xs" style={{ color: getContrastingTextColor(color) }}>
                    {step}
                  </Text>
                </View>
              ))}
            </View>
            <Text className="text-muted-foreground text-xs">{name}</Text>
          </View>
        ))}
      </Specimen>
      <Specimen name="Gradients">
        {Object.entries({ ...Gradients, instagramGradient }).map(([name, stops]) => (
          <View key={name} className="gap-1">
            <LinearGradient
              colors={stops}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={{ height: 40, borderRadius: 10 }}
            />
            <Text className="text-muted-foreground text-xs">{name}</Text>
          </View>
        ))}
      </Specimen>
      <Specimen name="An accent colour made readable behind white text">
        {['#FFCC00', '#66C61C', '#F63D68', '#1570EF'].map((accent) => (
          <View key={accent} className="flex-row overflow-hidden rounded-lg">
            {Object.entries({ before: accent, after: adjustForContrastBehindText(accent, '#ffffff') }).map(
              ([when, color]) => (
                <View key={when} className="h-11 flex-1 items-center justify-center" style={{ backgroundColor: color }}>
                  <Text className="font-sans-medium text-white">{color.toUpperCase()}</Text>
                </View>
              ),
            )}
          </View>
        ))}
      </Specimen>
    </>
  );
}
