import { type Control, useController } from 'react-hook-form';
import { View } from 'react-native';
import { z } from 'zod';
import { CountryCodeArray, countryList } from '@/domain/countries';
import { getOrganizersCountry } from '@/platform/device/locale';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '@/ui/controls/Select';
import { BottomSheetTextInput } from '@/ui/foundation/sheets/BottomSheet';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

export const newGroupSchema = z.object({
  groupName: z.string().trim().min(1).max(50),
  // A form begins without one where the phone's country isn't offered.
  country: z.enum(CountryCodeArray).optional().refine(Boolean),
});

interface Props {
  control: Control<z.input<typeof newGroupSchema>>;
  onSubmit: () => void;
}

export function CreateNewGroup({ control, onSubmit }: Props) {
  const { field } = useController({ control, name: 'groupName' });
  return (
    <View style={{ gap: Spacing.M, paddingHorizontal: Spacing.S }}>
      <Paragraph role="heading" variants="medium">
        Name your organization to continue
      </Paragraph>
      <Paragraph variants={['small', 'grey', 'italic']}>
        Your organization is the brand or group that is hosting your event. You can change your organization name later.
      </Paragraph>
      <BottomSheetTextInput
        aria-label="Organization name"
        placeholder="My Organization Name"
        value={field.value}
        onChangeText={field.onChange}
        onSubmitEditing={onSubmit}
        autoCapitalize="words"
        returnKeyType="done"
        autoFocus
      />
      {!getOrganizersCountry() && <CountrySelect control={control} />}
    </View>
  );
}

const countries = countryList.map(({ name, code }) => ({ label: name, value: code }));

/** The country decides the currency, and neither can be changed later. */
function CountrySelect({ control }: Pick<Props, 'control'>) {
  const { field } = useController({ control, name: 'country' });
  return (
    <Select
      value={countries.find(({ value }) => value === field.value)}
      onValueChange={(country) => field.onChange(country?.value)}
    >
      <SelectTrigger aria-label="Country">
        <SelectValue placeholder="Choose your country of operation" />
      </SelectTrigger>
      <SelectContent>
        {countries.map((country) => (
          <SelectItem key={country.value} {...country} />
        ))}
      </SelectContent>
    </Select>
  );
}
