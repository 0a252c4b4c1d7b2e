import type { ComponentProps } from 'react';
import { View } from 'react-native';
import type { ContactOrganizerMessage } from '@/domain/events/contactOrganizer';
import { FormControl, FormField, FormItem, FormMessage } from '@/ui/foundation/forms/Form';
import { RadioGroup, RadioGroupItem } from '@/ui/foundation/forms/RadioGroup';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { BottomSheetTextInput } from '@/ui/foundation/sheets/BottomSheet';
import { Text } from '@/ui/foundation/text/Text';

const FOOTER_SPACE = 150;

export const ContactFields = ({ asksForSender }: { asksForSender: boolean }) => (
  <View className="gap-4 px-4" style={{ paddingBottom: FOOTER_SPACE }}>
    <Text variant="large" role="heading">
      Contact the organizer about
    </Text>
    <ReasonField />
    {asksForSender && (
      <>
        <TextField name="fullName" placeholder="Name" autoComplete="name" />
        <TextField
          name="email"
          placeholder="Email"
          autoComplete="email"
          keyboardType="email-address"
          autoCapitalize="none"
        />
      </>
    )}
    <TextField
      name="message"
      placeholder="Message*"
      multiline
      numberOfLines={4}
      className="h-auto min-h-[100px] py-3 leading-7"
      style={{ textAlignVertical: 'top' }}
    />
  </View>
);

const reasons: { value: ContactOrganizerMessage['reason']; label: string }[] = [
  { value: 'Questions about the event', label: 'the event' },
  { value: 'Questions about my ticket', label: 'my ticket' },
  { value: 'Other', label: 'something else' },
];

const ReasonField = () => (
  <FormField<ContactOrganizerMessage, 'reason'>
    name="reason"
    render={({ field }) => (
      <RadioGroup value={field.value} onValueChange={field.onChange} className="gap-0">
        {reasons.map(({ value, label }) => (
          <Pressable
            key={value}
            accessible={false}
            tabIndex={-1}
            onPress={() => field.onChange(value)}
            className="h-11 flex-row items-center justify-between"
          >
            <Text className="font-sans-medium">{label}</Text>
            <RadioGroupItem value={value} aria-label={label} />
          </Pressable>
        ))}
      </RadioGroup>
    )}
  />
);

type TextFieldProps = ComponentProps<typeof BottomSheetTextInput> & {
  name: Exclude<keyof ContactOrganizerMessage, 'reason'>;
};

const TextField = ({ name, placeholder, ...input }: TextFieldProps) => (
  <FormField<ContactOrganizerMessage, typeof name>
    name={name}
    render={({ field: { onChange, value = '', ...field } }) => (
      <FormItem>
        <FormControl>
          <BottomSheetTextInput
            {...input}
            {...field}
            value={value}
            onChangeText={onChange}
            placeholder={placeholder}
            aria-label={placeholder}
          />
        </FormControl>
        <FormMessage role="alert" />
      </FormItem>
    )}
  />
);
