/*
 * Builds one form out of the `Form` parts and a radio group, with all three fields held by a
 * single `useForm`. Each `FormField` ties a name and its rules to an input by passing `field` to
 * its render function. Send runs the rules and reports the values, or the names of the fields that
 * failed.
 */
import { useForm } from 'react-hook-form';
import {
  Form,
  FormControl,
  FormDescription,
  FormField,
  FormItem,
  FormLabel,
  FormMessage,
} from '@/ui/foundation/forms/Form';
import { Input } from '@/ui/foundation/forms/Input';
import { RadioGroup, RadioGroupItem } from '@/ui/foundation/forms/RadioGroup';
import { Button } from '@/ui/foundation/press/Button';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * Order matters here. The first entry is the form's default, and index 3, 'Sold out', is the row
 * that gets disabled. Putting a new entry at the front would move 'Other' to index 3 and disable
 * that instead. The texts also serve as React keys and radio values, so they have to differ.
 */
const reasons = ['Questions about my ticket', 'Questions about the event', 'Other', 'Sold out'];

/**
 * A reason can be chosen by its radio item or by pressing anywhere on its row, and both ways end
 * in `field.onChange`. That is why `disabled` is set on the row and on the item: with one of them
 * left out, the other way would stay open. The row's `tabIndex` of -1 keeps it out of the tab
 * order on the web, so the keyboard does not stop at the row as well as at its radio.
 */
export function Forms() {
  const report = useReport();
  // With `onChange` the rules run as text is typed, not first on Send. For `username`, '' gives
  // 'Choose a name', 'ab' gives 'At least 3 characters' and 'abc' passes. `email` has a pattern
  // but is not required, so '' passes, 'ada' fails and 'ada@' passes.
  const form = useForm({ defaultValues: { username: '', email: '', reason: reasons[0] }, mode: 'onChange' });
  return (
    <Form {...form}>
      <Specimen name="label, description, message">
        <FormField
          control={form.control}
          name="username"
          rules={{ required: 'Choose a name', minLength: { value: 3, message: 'At least 3 characters' } }}
          render={({ field }) => (
            <FormItem>
              <FormLabel>Username</FormLabel>
              <FormControl>
                <Input aria-label="Username" value={field.value} onChangeText={field.onChange} onBlur={field.onBlur} />
              </FormControl>
              <FormDescription>This is how others find you.</FormDescription>
              <FormMessage />
            </FormItem>
          )}
        />
        <FormField
          control={form.control}
          name="email"
          rules={{ pattern: { value: /@/, message: 'That is no e-mail address, as far as anybody here can tell.' } }}
          render={({ field }) => (
            <FormItem>
              <FormLabel>E-mail</FormLabel>
              <FormControl>
                <Input aria-label="E-mail" value={field.value} onChangeText={field.onChange} onBlur={field.onBlur} />
              </FormControl>
              <FormMessage>Shown while there is no error</FormMessage>
            </FormItem>
          )}
        />
      </Specimen>
      <Specimen name="RadioGroup">
        <FormField
          control={form.control}
          name="reason"
          render={({ field }) => (
            <RadioGroup value={field.value} onValueChange={field.onChange} aria-label="Reason">
              {reasons.map((reason, index) => (
                <Pressable
                  key={reason}
                  disabled={index === 3}
                  onPress={() => field.onChange(reason)}
                  tabIndex={-1}
                  className="h-11 flex-row items-center justify-between"
                >
                  <Text>{reason}</Text>
                  <RadioGroupItem value={reason} aria-label={reason} disabled={index === 3} />
                </Pressable>
              ))}
            </RadioGroup>
          )}
        />
        <Button
          onPress={form.handleSubmit(
            (values) => report('sent', values),
            (errors) => report('refused', Object.keys(errors)),
          )}
        >
          <Text>Send</Text>
        </Button>
      </Specimen>
    </Form>
  );
}
