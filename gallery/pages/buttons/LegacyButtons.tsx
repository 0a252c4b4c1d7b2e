/*
 * Shows the legacy button in each variant found in its style table, without a variant, disabled,
 * with a long label and in the small form. One wrapper adds the reporting handler and can swap in
 * another component of the same type, so the small buttons share that wiring. A separate sample
 * keeps three switches in state, to show how a mounted button reacts when its props change.
 */
import { Ticket } from 'lucide-react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { LegacyButton, type LegacyButtonProps } from '@/ui/foundation/press/LegacyButton';
import { ButtonStyles, type LegacyButtonVariant } from '@/ui/foundation/press/legacyButtonStyles';
import { TemporarySmallButton } from '@/ui/foundation/press/TemporarySmallButton';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Dark } from '../../Dark';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * Read from the style table, so a variant added there gets a sample here. The cast restores the
 * names that Object.keys widens to string.
 */
const variants = Object.keys(ButtonStyles) as LegacyButtonVariant[];

/**
 * The prop "as" is renamed to a capitalised variable because JSX takes a lowercase tag for a
 * built-in element, not a component. It is taken out of the rest, so it isn't passed down.
 */
function SampleButton({ as: Button = LegacyButton, ...button }: LegacyButtonProps & { as?: typeof LegacyButton }) {
  const report = useReport();
  // The caller's props come last and may replace onPress. What gets reported is the children, so
  // the small loading sample, which has none, would report undefined.
  return <Button onPress={() => report('onPress', button.children)} {...button} />;
}

/**
 * The three switches are independent and can be combined, for example disabled and loading at
 * once. The same button stays mounted throughout, so what is seen is an update and not a fresh
 * first render.
 */
function Changing() {
  const [disabled, setDisabled] = useState(false);
  const [loading, setLoading] = useState(false);
  // While this is false, the style prop receives false, which React Native styles accept as no
  // style.
  const [tinted, setTinted] = useState(false);
  return (
    <View style={{ gap: 12 }}>
      <SampleButton
        variant="white"
        disabled={disabled}
        loading={loading}
        icon={<Ticket size={16} color={Colors.black} />}
        style={tinted && { backgroundColor: Colors.palettes.cyan[400] }}
      >
        Get tickets
      </SampleButton>
      <View style={{ flexDirection: 'row', gap: 12 }}>
        <TemporarySmallButton variant="dark" onPress={() => setDisabled(!disabled)}>
          disable
        </TemporarySmallButton>
        <TemporarySmallButton variant="dark" onPress={() => setLoading(!loading)}>
          loading
        </TemporarySmallButton>
        <TemporarySmallButton variant="dark" onPress={() => setTinted(!tinted)}>
          colour
        </TemporarySmallButton>
      </View>
    </View>
  );
}

/**
 * The transparent variant gets a white backing, unlike the other variants, which lie straight on
 * the dark backdrop.
 */
export const LegacyButtons = () => (
  <Dark>
    <Specimen name="Changing state">
      <Changing />
    </Specimen>
    <Specimen name="Variants">
      {variants.map((variant) => (
        <View key={variant} className={variant === 'transparent' ? 'bg-white' : undefined}>
          <SampleButton variant={variant}>{variant}</SampleButton>
        </View>
      ))}
    </Specimen>
    <Specimen name="Without a variant; disabled">
      <SampleButton>Plain</SampleButton>
      <SampleButton disabled>Plain</SampleButton>
      <SampleButton variant="outline" disabled>
        outline
      </SampleButton>
    </Specimen>
    <Specimen name="A long label">
      <SampleButton variant="gold">
        Join the waitlist and hear at once when somebody returns a ticket for this night
      </SampleButton>
    </Specimen>
    <Specimen name="Small">
      <View style={{ flexDirection: 'row', gap: 12 }}>
        <SampleButton as={TemporarySmallButton} variant="gold">
          Follow
        </SampleButton>
        <SampleButton as={TemporarySmallButton} variant="outline" withHaptic>
          Following
        </SampleButton>
        <SampleButton as={TemporarySmallButton} variant="gold" loading loadingText="" aria-label="Follow" />
      </View>
    </Specimen>
  </Dark>
);
