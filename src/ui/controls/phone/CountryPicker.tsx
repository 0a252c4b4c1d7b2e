/*
 * Shows the flag of the caller's country as a button and offers the other countries in a bottom
 * sheet with a search field. The chosen country is not kept here: a pressed row hands its region
 * to `onPick`, and the flag changes once the caller passes a new `country`. The search text is
 * state of the list, so typing in it does not render the button again.
 */
import { Check, ChevronDown } from 'lucide-react-native';
import { useState } from 'react';
import { Keyboard, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Pressable } from '@/ui/foundation/press/Pressable';
import {
  BottomSheetContent,
  BottomSheetFlatList,
  BottomSheetTextInput,
  useBottomSheet,
} from '@/ui/foundation/sheets/BottomSheet';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { countries, findCountry, getFlag, searchCountries } from './phoneCountries';

/**
 * `country` is a lower-case region code such as "us". It is compared as it stands with the regions
 * of the list, so "US" would match no row and tick none.
 */
interface Props {
  country: string;
  onPick: (country: string) => void;
  disabled?: boolean;
  flagStyle?: StyleProp<ViewStyle>;
}

/** The flag of a country, which opens the list of all. */
export function CountryPicker({ country, onPick, disabled = false, flagStyle }: Props) {
  const sheet = useBottomSheet();
  // Serves the spoken label alone. The flag is worked out from the letters of the code and needs
  // no look-up.
  const current = findCountry(country);
  const open = () => {
    Keyboard.dismiss();
    sheet.open();
  };
  // The region goes up before the sheet closes. A press on the country that is ticked already is
  // reported too, so `onPick` has to bear the same value twice.
  const pick = (picked: string) => {
    onPick(picked);
    sheet.close();
  };
  // When disabled, the chevron changes its colour but keeps its place, so the flag and the number
  // beside it do not shift.
  return (
    <>
      <Pressable
        role="button"
        aria-label={`Country: ${current?.name} ${current?.callingCode}`}
        disabled={disabled}
        onPress={open}
        style={styles.button}
      >
        <View style={[styles.flag, flagStyle]}>
          <Text allowFontScaling={false} style={styles.emoji}>
            {getFlag(country)}
          </Text>
        </View>
        <ChevronDown size={14} color={disabled ? Colors.opacityZero : Colors.greyLight} />
      </Pressable>
      <BottomSheetContent ref={sheet.ref} snapPoints={['85%']} backgroundStyle={styles.sheet}>
        <CountryList country={country} onPick={pick} />
      </BottomSheetContent>
    </>
  );
}

function CountryList({ country, onPick }: Pick<Props, 'country' | 'onPick'>) {
  const [search, setSearch] = useState('');
  // The search field stands outside the list because the list is mounted anew with each change of
  // the text. Inside it, the field would lose focus and keyboard at every letter. An empty search
  // shows all countries by name, and a filtered one keeps that order.
  return (
    <>
      <View style={styles.search}>
        <BottomSheetTextInput
          aria-label="Search countries"
          placeholder="Search countries"
          autoCorrect={false}
          value={search}
          onChangeText={setSearch}
        />
      </View>
      <BottomSheetFlatList
        key={search} // each search begins at its top
        role="radiogroup"
        data={search ? searchCountries(search) : countries}
        keyExtractor={({ region }) => region}
        ListEmptyComponent={<Paragraph variants={['grey', 'center']}>No countries found</Paragraph>}
        renderItem={({ item: { region, name, callingCode } }) => (
          <Pressable
            role="radio"
            aria-checked={region === country}
            onPress={() => onPick(region)}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <Text aria-hidden allowFontScaling={false} style={styles.emoji}>
              {getFlag(region)}
            </Text>
            <Paragraph style={styles.name}>{name}</Paragraph>
            <Paragraph variants="grey">{callingCode}</Paragraph>
            {region === country && <Check size={16} color={Colors.white} />}
          </Pressable>
        )}
      />
    </>
  );
}

/**
 * In the button, 44 less 10 above and 10 below leaves 24 in the layout, which is the line height
 * of the emoji. Change these three together.
 */
const styles = StyleSheet.create({
  // The button is as high as a finger, though the row is only as high as its text.
  button: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS, height: 44, marginVertical: -10 },
  flag: { alignItems: 'center', justifyContent: 'center' },
  emoji: { fontSize: 20, lineHeight: 24 },
  sheet: { backgroundColor: Colors.black },
  search: { paddingHorizontal: Spacing.XL, paddingTop: Spacing.XS },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.L, minHeight: 48, paddingHorizontal: Spacing.XL },
  pressed: { opacity: 0.5 },
  name: { flex: 1 },
});
