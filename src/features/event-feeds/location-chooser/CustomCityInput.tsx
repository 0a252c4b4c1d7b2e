import { CircleX, Search } from 'lucide-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { onLeaving } from '@/platform/input/onLeaving';
import type { LatLng, PlacePrediction } from '@/services/places/googlePlaces';
import { DefaultInputStyles } from '@/ui/foundation/forms/inputStyles';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { SheetTextInput } from '@/ui/foundation/sheets/SheetTextInput';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, MAX_FONT_SCALE, Spacing } from '@/ui/foundation/tokens/measures';
import { useCitySearch } from './useCitySearch';

interface Props {
  customCityName?: string;
  onChooseCustomCity: (location: LatLng, name: string) => void;
  onFocus?: () => void;
}

const HEIGHT = 48;
const PLACEHOLDER = 'Search for your city';

export function CustomCityInput({ customCityName, onChooseCustomCity, onFocus }: Props) {
  const [text, setText] = useState(customCityName ?? '');
  const [givenName, setGivenName] = useState(customCityName);
  const { predictions, isSlow, search, searchAfterPause, locate, clear } = useCitySearch();

  if (customCityName !== givenName) {
    setGivenName(customCityName);
    if (customCityName) setText(customCityName);
  }

  function handleChangeText(typed: string) {
    setText(typed);
    searchAfterPause(typed);
  }

  function handleFocus() {
    void search(text);
    onFocus?.();
  }

  function handleClear() {
    setText('');
    clear();
  }

  async function handleSelectPlace(prediction: PlacePrediction) {
    const location = await locate(prediction);
    if (!location) return;
    onChooseCustomCity(location, prediction.description);
    setText(prediction.description);
    clear();
  }

  return (
    <>
      <View style={styles.field}>
        <Search size={20} color={Colors.grey} />
        <SheetTextInput
          aria-label={PLACEHOLDER}
          placeholder={PLACEHOLDER}
          placeholderTextColor={Colors.grey}
          autoCorrect={false}
          autoCapitalize="none"
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          value={text}
          onChangeText={handleChangeText}
          onFocus={handleFocus}
          style={styles.input}
        />
        {!!text && (
          <Pressable role="button" aria-label="Clear city" onPress={handleClear} style={styles.clear}>
            <CircleX size={18} color={Colors.grey} />
          </Pressable>
        )}
      </View>
      {predictions.length > 0 && (
        // Android hands no touch to what lies outside its parent, so the results stand beside the field, not in it.
        <Animated.View
          entering={FadeIn.duration(200)}
          exiting={onLeaving(FadeOut.duration(150))}
          style={styles.results}
        >
          {isSlow ? (
            <Animated.View key="loading" exiting={onLeaving(FadeOut.duration(150))} style={styles.result}>
              <Paragraph variants={['small', 'grey']}>Loading...</Paragraph>
            </Animated.View>
          ) : (
            <Animated.View key="rows" entering={FadeIn.duration(200)}>
              {predictions.map((prediction) => (
                <Pressable
                  key={prediction.place_id}
                  role="button"
                  onPress={() => void handleSelectPlace(prediction)}
                  style={styles.result}
                >
                  <Paragraph variants="small" numberOfLines={1}>
                    {prediction.description}
                  </Paragraph>
                </Pressable>
              ))}
            </Animated.View>
          )}
        </Animated.View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  field: { height: HEIGHT, flexDirection: 'row', alignItems: 'center' },
  input: {
    ...DefaultInputStyles,
    flex: 1,
    width: undefined,
    minWidth: 0,
    height: 44,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  clear: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  results: {
    position: 'absolute',
    top: HEIGHT,
    left: 0,
    right: 0,
    zIndex: 1,
    maxHeight: 250,
    overflow: 'hidden',
    borderRadius: BorderRadius.M,
    borderWidth: 1,
    borderColor: Colors.greyHalfOpacity,
    backgroundColor: Colors.backgroundMediumDark,
  },
  result: { height: HEIGHT, justifyContent: 'center', paddingHorizontal: Spacing.XL },
});
