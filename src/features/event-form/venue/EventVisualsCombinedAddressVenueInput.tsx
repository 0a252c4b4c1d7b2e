import { useRef, useState } from 'react';
import { type FieldError, type FieldValues, get, useController, useFormState } from 'react-hook-form';
import { View } from 'react-native';
import { FeatureFlag } from '@/domain/featureFlags';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsPressableEye } from '@/features/event-visuals/EventVisualsPressableIcon';
import { EventVisualsTextInput } from '@/features/event-visuals/EventVisualsTextInput';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import type { PlaceDetails } from '@/services/places/googlePlaces';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Sizing, Spacing } from '@/ui/foundation/tokens/measures';
import { EventVisualsGooglePlacesInput, type GooglePlacesInputProps } from './EventVisualsGooglePlacesInput';
import { isVaguePlace, vexoLocationDataFromGooglePlaceDetail } from './vexoLocationDataFromGooglePlaceDetail';

const NOT_CHOSEN = 'Please select an address from the dropdown';
const TOO_VAGUE = 'Select a more specific location — try a street address or neighborhood.';
const HIDDEN_FOR_NOW =
  "Keep the location hidden on your event page for now — it'll show up in the confirmation email and automatically be revealed on the day of your event.";

interface Props {
  control: EventVisualsControl;
  /** Called for each place that is accepted. */
  onChangeLocation: (place: PlaceDetails) => void;
}

/** A venue's name, which is typed, and its address, which has to be chosen: only then is its position known. */
export function EventVisualsCombinedAddressVenueInput({ control, onChangeLocation }: Props) {
  const { showToast } = useToast();
  const { value: refusesVaguePlaces } = useFeatureGate({ featureFlagKey: FeatureFlag.BLOCK_GENERIC_EVENT_LOCATIONS });
  const { field: coordinates } = useController({ control, name: 'location.coordinates' });
  const { field: placeId } = useController({ control, name: 'venue.googlePlaceId' });
  const { field: isHidden } = useController({ control, name: 'isLocationHiddenUntilEventDate' });

  // The form checks the address before anything is drawn anew, so the rule can't read state.
  const problem = useRef<string>(undefined);
  const [customError, setCustomError] = useState<string>();
  const report = (message?: string) => {
    problem.current = message;
    setCustomError(message === TOO_VAGUE ? message : undefined);
  };

  const takePlace = (place?: PlaceDetails) => {
    if (!place) return;
    if (refusesVaguePlaces && isVaguePlace(place)) return report(TOO_VAGUE);
    report(undefined);
    placeId.onChange(place.place_id);
    coordinates.onChange(vexoLocationDataFromGooglePlaceDetail(place).location.coordinates);
    onChangeLocation(place);
  };

  const toggleHidden = () => {
    if (!isHidden.value) showToast({ type: 'info', title: HIDDEN_FOR_NOW });
    isHidden.onChange(!isHidden.value);
  };

  return (
    <>
      <EventVisualsTextInput.Controlled
        control={control}
        name="venue.name"
        placeholder="Venue Name"
        rules={{ required: 'Event venue name is required' }}
      />
      <EventVisualsAddressInput
        control={control}
        name="venue.address"
        rules={{ required: 'Event address is required', validate: () => problem.current ?? true }}
        customError={customError}
        onChange={() => report(NOT_CHOSEN)}
        customOnPress={(_prediction, place) => takePlace(place)}
        rightIcon={() => (
          <EventVisualsPressableEye
            aria-label="Show the location before the day of the event"
            size={Sizing.M}
            eyeIsOpen={!isHidden.value}
            onPress={toggleHidden}
          />
        )}
      />
    </>
  );
}

type AddressProps<Values extends FieldValues> = GooglePlacesInputProps<Values> & { customError?: string };

/** An address, over the line that says what is wrong with it. */
function EventVisualsAddressInput<Values extends FieldValues>({ customError, ...input }: AddressProps<Values>) {
  const { errors } = useFormState({ control: input.control, name: input.name });
  const error = (get(errors, input.name) as FieldError | undefined)?.message ?? customError;
  return (
    <View>
      <EventVisualsGooglePlacesInput placeholder="Address" saveAddressOnly {...input} />
      {!!error && (
        <Paragraph role="alert" variants="error" style={{ margin: Spacing.S }}>
          {error}
        </Paragraph>
      )}
    </View>
  );
}
