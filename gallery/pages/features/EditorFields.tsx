/*
 * Shows the event editor's radio buttons, their dropdown form and the labelled place input. The
 * loose radio buttons and the dropdown share one chosen value, so a choice made in either shows in
 * both. The place inputs are bound by name to a small form that is never submitted.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import {
  EventVisualsDropdownRadioGroup,
  EventVisualsRadioButton,
} from '@/features/event-form/details/EventVisualsDropdownRadioGroup';
import { GooglePlacesLabeledInput } from '@/features/event-form/venue/GooglePlacesLabeledInput';
import { EventVisualsPaletteOverrideProvider } from '@/features/event-visuals/EventVisualsContext';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Dark } from '../../Dark';
import { Specimen } from '../../Specimen';

/**
 * The second option has no description on purpose of contrast: the spread below then passes none,
 * which shows the button with a label alone.
 */
const options = [
  { value: 'everybody', label: 'Everybody writes', description: 'Guests can post, reply and react.' },
  { value: 'organizer', label: 'Updates only' },
];

export function EditorFields() {
  // Must equal the value of one of the options, or no radio button would start as selected.
  const [chosen, setChosen] = useState('everybody');
  // The names passed to the inputs must match these keys. "venue" starts empty and shows its
  // placeholder, while "city" starts filled, to show a value beside its prefix.
  const { control } = useForm({ defaultValues: { venue: '', city: 'Brooklyn' } });
  return (
    <Dark>
      <EventVisualsPaletteOverrideProvider accentColor={Colors.white}>
        <Specimen name="EventVisualsRadioButton">
          {options.map(({ value, ...wording }) => (
            <EventVisualsRadioButton
              key={value}
              {...wording}
              state={value === chosen ? 'active' : 'inactive'}
              selected={value === chosen}
              onPress={() => setChosen(value)}
            />
          ))}
        </Specimen>
        <Specimen name="EventVisualsDropdownRadioGroup">
          <EventVisualsDropdownRadioGroup options={options} value={chosen} onChange={setChosen} />
        </Specimen>
      </EventVisualsPaletteOverrideProvider>
      <Specimen name="GooglePlacesLabeledInput: in a row, in a column with a prefix">
        <GooglePlacesLabeledInput control={control} name="venue" label="Venue" placeholder="Search for an address" />
        <GooglePlacesLabeledInput control={control} name="city" label="City" displayPrefix="in" column />
      </Specimen>
    </Dark>
  );
}
