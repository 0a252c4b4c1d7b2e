/*
 * Offers places for the typed text and hands the chosen one, with its details, to the caller. The
 * caller owns the text through `value`, while `search` holds what predictions are asked for, and
 * an empty `search` closes the list. Choosing a place empties the search, shows its description
 * while the details load, then calls `onPress` and gives up the focus. Field and list count as one
 * for the focus, so `onBlur` is reported when it leaves both.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { fetchPlaceDetails, type PlaceDetails, type PlacePrediction } from '@/services/places/googlePlaces';
import { FieldReach } from '@/ui/foundation/forms/FieldReach';
import { DefaultInputStyles } from '@/ui/foundation/forms/inputStyles';
import { keepFocus, staysWithin } from '@/ui/foundation/forms/keepFocus';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, MAX_FONT_SCALE, Spacing } from '@/ui/foundation/tokens/measures';
import { usePredictions } from './usePredictions';

export interface VexoGooglePlacesProps {
  value: string;
  onChangeText: (text: string) => void;
  /** Gets no details when they could not be had. */
  onPress: (prediction: PlacePrediction, details: PlaceDetails | undefined) => void;
  onNotFound?: () => void;
  /** The service takes one type of place, such as "address"; without one it offers all. */
  queryType?: string;
  placeholder?: string;
  textInputProps?: Omit<TextInputProps, 'value' | 'onChangeText' | 'onFocus' | 'onBlur' | 'style'>;
  onFocus?: () => void;
  onBlur?: () => void;
  left?: ReactNode;
  right?: ReactNode;
  /** Lays the results over what stands below. */
  absolutePosition?: boolean;
  /**
   * Gives the content of a row alone. Press, focus and height belong to the row around it.
   */
  renderRow?: (prediction: PlacePrediction) => ReactNode;
  /** Each style replaces the field's own. */
  styles?: { container?: StyleProp<ViewStyle>; textInput?: StyleProp<TextStyle>; listView?: StyleProp<ViewStyle> };
}

const DefaultRenderRow = ({ description }: PlacePrediction) => <Paragraph variants="medium">{description}</Paragraph>;

/** A text field that offers places while it has the focus, and gives the focus up once one is chosen. */
export function VexoGooglePlaces({
  value,
  onChangeText,
  onPress,
  onNotFound,
  queryType,
  placeholder,
  textInputProps,
  onFocus,
  onBlur,
  left,
  right,
  absolutePosition = false,
  renderRow = DefaultRenderRow,
  styles: given,
}: VexoGooglePlacesProps) {
  // A given style replaces the default of the same key as a whole, so a caller's `textInput` loses
  // the bottom line unless it brings one. Keys that are not given keep their default.
  const { container, textInput, listView } = { ...styles, ...given };
  const frame = useRef<View>(null);
  const input = useRef<TextInput>(null);
  const [search, setSearch] = useState('');
  const predictions = usePredictions(search, queryType, onNotFound);

  // The chosen place shows while its details are on their way. Typing on takes the choice back.
  const [chosen, setChosen] = useState<PlacePrediction>();
  // The ref repeats the state because `choose` goes on after an await, where it still sees the
  // state of its own render. `hold` sets both, so they stay in step.
  const lastChoice = useRef<PlacePrediction>(undefined);
  const hold = (prediction?: PlacePrediction) => {
    lastChoice.current = prediction;
    setChosen(prediction);
  };

  // Dropping the choice first makes a pending `choose` end without calling `onPress`, so late
  // details cannot replace what is being typed.
  const type = (text: string) => {
    hold(undefined);
    setSearch(text);
    onChangeText(text);
  };
  // The search is emptied after the focus call, because gaining the focus fills it with `value`
  // again. Details that fail to load become undefined, and the choice is still reported.
  const choose = async (prediction: PlacePrediction) => {
    input.current?.focus(); // keys have taken the focus into the list, which goes now
    hold(prediction);
    setSearch('');
    const details = await fetchPlaceDetails(prediction.place_id).catch(() => undefined);
    // If place B is chosen while the details of A are loading, the ref holds B, and the answer for
    // A ends here.
    if (lastChoice.current !== prediction) return;
    // From here the field shows `value` again, so the caller has to put the text of the place
    // there in `onPress`. The blur comes last, so that the choice is reported before the focus is
    // given up.
    hold(undefined);
    onPress(prediction, details);
    input.current?.blur();
  };
  // True while a row has the focus. It is a ref because nothing drawn depends on it and the effect
  // below needs its latest value.
  const isInListRef = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a late answer takes away the place to which keys have come
  useEffect(() => {
    if (search && isInListRef.current) input.current?.focus();
  }, [predictions]);
  // Serves the text field and the rows alike. The flag is lowered first and raised again by
  // `onFocus` of the next row, so it stays right when the focus moves from row to row. A move
  // within the frame ends there, and any other closes the list.
  const leave = (blur: object) => {
    isInListRef.current = false;
    if (staysWithin(frame.current, blur)) return;
    setSearch('');
    onBlur?.();
  };

  return (
    <View ref={frame} style={container}>
      <View style={styles.field}>
        <FieldReach field={input} />
        {left}
        <TextInput
          aria-label={placeholder}
          autoCorrect={false}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          placeholder={placeholder}
          {...textInputProps}
          ref={input}
          value={chosen?.description ?? value}
          onChangeText={type}
          onFocus={() => {
            // Coming back to a filled field offers places for its text at once, before anything is
            // typed.
            setSearch(value);
            onFocus?.();
          }}
          onBlur={leave}
          className="outline-none"
          style={[styles.flexible, textInput]}
        />
        {right}
      </View>
      {!!search && predictions.length > 0 && (
        <View {...keepFocus} style={[listView, absolutePosition && styles.floating]}>
          {predictions.map((prediction) => (
            <Pressable
              key={prediction.place_id}
              role="button"
              onPress={() => choose(prediction)}
              onFocus={() => {
                isInListRef.current = true;
              }}
              onBlur={leave}
              style={styles.row}
            >
              {renderRow(prediction)}
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * `container`, `textInput` and `listView` are the defaults a caller can replace, and the rest
 * always apply. `floating` comes after the list style, so its position wins. It takes the list out
 * of the layout, and what stands below does not move when results come.
 */
const styles = StyleSheet.create({
  container: { flex: 1 },
  field: { flexDirection: 'row', alignItems: 'center' },
  flexible: { flex: 1, minWidth: 0 },
  textInput: { ...DefaultInputStyles, borderBottomWidth: 1, borderBottomColor: Colors.borderDark },
  listView: {
    backgroundColor: Colors.backgroundDarker,
    borderWidth: 1,
    borderColor: Colors.grey,
    borderRadius: BorderRadius.S,
    overflow: 'hidden',
  },
  floating: { position: 'absolute', top: 40, left: 0, right: 0, zIndex: 1 },
  row: { minHeight: 44, justifyContent: 'center', paddingHorizontal: Spacing.L },
});
