/*
 * Shows `Input` in its variants, in a table of special states, and with a clear button. The first
 * two groups are made by looping over `variants` and `states`, so a new case is a new entry there.
 * The last two inputs contrast text that the input keeps for itself with text that the page holds
 * in `query`.
 */
import { AtSign, Search } from 'lucide-react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { Input, type InputProps } from '@/ui/foundation/forms/Input';
import { Icon } from '@/ui/foundation/icons/Icon';
import { Text } from '@/ui/foundation/text/Text';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * `as const` keeps the names as literal types; without it they would widen to `string` and no
 * longer fit a prop that takes a fixed set of names.
 */
const variants = ['default', 'secondary', 'opacity', 'ghost'] as const;

/**
 * The key serves three times: as the specimen's title, as its React key and as the input's
 * aria-label. The props are spread after that label, so an entry with an `aria-label` of its own
 * would win. Entries appear in the order written here, which holds as long as no key looks like a
 * whole number, since JavaScript puts those first.
 */
const states: Record<string, InputProps> = {
  'size xl': { size: 'xl', placeholder: 'Large' },
  error: { error: true, defaultValue: 'not an address' },
  'not editable': { editable: false, defaultValue: 'Cannot be changed' },
  'left and right content': {
    leftContent: <Icon as={AtSign} size={16} className="text-muted-foreground" />,
    rightContent: <Text variant="muted">.com</Text>,
    placeholder: 'Name',
  },
  'without focus animation': { disableFocusAnimation: true, placeholder: 'Still' },
  'a long text': { defaultValue: 'The quick brown fox jumps over the lazy dog and goes on to the next party' },
};

export function Inputs() {
  const report = useReport();
  // Belongs to the controlled input, whose `onClear` has to set '' itself because its text comes
  // from here. The uncontrolled input gets a `defaultValue` instead, and its handlers do nothing
  // but report.
  const [query, setQuery] = useState('techno');
  return (
    <>
      {variants.map((variant) => (
        <Specimen key={variant} name={variant}>
          <Input variant={variant} placeholder="Placeholder" aria-label={variant} />
          <Input variant={variant} defaultValue="Some text" aria-label={`${variant} with text`} />
        </Specimen>
      ))}
      {Object.entries(states).map(([name, props]) => (
        <Specimen key={name} name={name}>
          <Input aria-label={name} {...props} />
        </Specimen>
      ))}
      <Specimen name="onClear, on its own">
        <Input
          aria-label="uncontrolled"
          defaultValue="Clear me"
          onClear={() => report('onClear')}
          onChangeText={(text) => report('onChangeText', text)}
          onFocus={() => report('onFocus')}
          onBlur={() => report('onBlur')}
        />
      </Specimen>
      <Specimen name="onClear, controlled, with an icon">
        <View>
          <Input
            aria-label="controlled"
            leftContent={<Icon as={Search} size={16} className="text-muted-foreground" />}
            value={query}
            onChangeText={setQuery}
            onClear={() => setQuery('')}
          />
        </View>
      </Specimen>
    </>
  );
}
