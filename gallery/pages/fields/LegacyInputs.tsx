/*
 * Shows `LegacyInput` and `SearchBar` on dark and light backdrops, with their icons, currencies,
 * wrappers and clear and enter handlers. All inputs belong to one form, and several share a field
 * name, so text typed into one turns up in its siblings. The whole form is printed as JSON at the
 * end, which makes each change visible.
 */
import { Lock } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { passwordProtectedInputProps } from '@/ui/foundation/forms/inputStyles';
import { LegacyInput } from '@/ui/foundation/forms/LegacyInput';
import { SearchBar } from '@/ui/foundation/forms/SearchBar';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * Holds a start value for each field name used below. Empty strings, not undefined, give the
 * inputs a defined value from the first render. `filled` starts with text so that there is
 * something to clear. `dark` serves five inputs, `light` three and `filled` two.
 */
const empty = { code: '', email: '', amount: '', note: '', secret: '', filled: 'Filled', light: '', dark: '' };

/**
 * Defined outside `LegacyInputs` on purpose of identity: that component renders again on each
 * change of the form, and a wrapper created inside it would be a new component type each time.
 * React would then remount the inputs within, and the one being typed in would lose focus.
 */
const Dark = ({ children }: PropsWithChildren) => (
  <View style={{ backgroundColor: Colors.black, padding: 12, gap: 12 }}>{children}</View>
);
/**
 * The counterpart of `Dark` for the inputs with `isLightMode` and the search bar in black. Like
 * `Dark`, it has to stay at module level.
 */
const Light = ({ children }: PropsWithChildren) => (
  <View style={{ backgroundColor: Colors.white, padding: 12, gap: 12 }}>{children}</View>
);

/**
 * In the password input, `passwordProtectedInputProps` is spread last, so its entries win over
 * props of the same name written before it. `wrapperVariants` takes a list, which lets 'no-border'
 * be combined with 'fill'.
 */
export function LegacyInputs() {
  const report = useReport();
  const { control, setValue } = useForm({ defaultValues: empty });
  // Called without a name, `useWatch` follows the whole form. Two places depend on it: the JSON at
  // the end, and `onEnter`, which reads `values.code` and would report the text of an earlier
  // render without this subscription.
  const values = useWatch({ control });
  return (
    <>
      <Specimen name="LegacyInput: plain, icon, currency, large">
        <Dark>
          <LegacyInput name="email" control={control} placeholder="E-mail" keyboardType="email-address" />
          <LegacyInput
            name="secret"
            control={control}
            placeholder="Password"
            icon={<Lock size={16} color={Colors.white} />}
            {...passwordProtectedInputProps}
          />
          <LegacyInput name="amount" control={control} placeholder="0.00" currency="$" keyboardType="decimal-pad" />
          <LegacyInput name="filled" control={control} aria-label="Large" variants={['large']} />
        </Dark>
      </Specimen>
      <Specimen name="onClear and onEnter">
        <Dark>
          <LegacyInput
            name="code"
            control={control}
            placeholder="Promo code"
            onEnter={() => report('onEnter', values.code)}
          />
          <LegacyInput
            name="filled"
            control={control}
            aria-label="Filled"
            onClear={() => {
              report('onClear');
              // The report alone would not change the form, so the handler writes '' itself. The
              // large input above is bound to `filled` too and is emptied with it.
              setValue('filled', '');
            }}
          />
        </Dark>
      </Specimen>
      <Specimen name="wrappers: fill, small-corners, underlined, no-border">
        <Dark>
          <LegacyInput name="dark" control={control} placeholder="fill" wrapperVariants={['fill']} />
          <LegacyInput name="dark" control={control} placeholder="small-corners" wrapperVariants={['small-corners']} />
          <LegacyInput name="dark" control={control} placeholder="underlined" wrapperVariants={['underlined']} />
          <LegacyInput name="dark" control={control} placeholder="no-border" wrapperVariants={['no-border', 'fill']} />
        </Dark>
      </Specimen>
      <Specimen name="several lines">
        <Dark>
          <LegacyInput
            name="note"
            control={control}
            placeholder="Say something"
            variants={['multiLine']}
            wrapperVariants={['small-corners']}
          />
        </Dark>
      </Specimen>
      <Specimen name="isLightMode, own colours">
        <Light>
          <LegacyInput name="light" control={control} placeholder="Light" currency="€" isLightMode />
          <LegacyInput
            name="light"
            control={control}
            placeholder="Light"
            isLightMode
            wrapperStyles={{ borderColor: Colors.lightBlue }}
            activeBorderColor={Colors.tertiary}
          />
        </Light>
      </Specimen>
      <Specimen name="SearchBar, dark and light">
        <Dark>
          <SearchBar name="dark" control={control} placeholder="Search guests" onClear={() => setValue('dark', '')} />
        </Dark>
        <Light>
          <SearchBar name="light" control={control} placeholder="Search guests" color={Colors.black} />
        </Light>
      </Specimen>
      <Specimen name="the form">
        <Dark>
          <Paragraph variants="xs">{JSON.stringify(values)}</Paragraph>
        </Dark>
      </Specimen>
    </>
  );
}
