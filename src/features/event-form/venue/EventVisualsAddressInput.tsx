import { type FieldError, type FieldValues, get, useFormState } from 'react-hook-form';
import { View } from 'react-native';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { EventVisualsGooglePlacesInput, type GooglePlacesInputProps } from './EventVisualsGooglePlacesInput';

type Props<Values extends FieldValues> = GooglePlacesInputProps<Values> & { customError?: string };

/** An address, over the line that says what is wrong with it. */
export function EventVisualsAddressInput<Values extends FieldValues>({ customError, ...input }: Props<Values>) {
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
