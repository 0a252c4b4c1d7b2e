/*
 * Lays out labelled specimens of the button: variants, sizes, disabled and loading looks, shared
 * rows and a light theme scope. The samples pass through one wrapper that supplies a reporting
 * press handler, so a specimen needs no wiring of its own. The two lists at the top drive the
 * mapped rows, and the variants list serves both the enabled and the disabled one. State is held
 * just by the sample whose loading begins with a press.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button, type ButtonProps } from '@/ui/foundation/press/Button';
import { ScopedTheme } from '@/ui/foundation/tokens/ThemeProvider';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * Without "as const" the entries would widen to string and no longer carry the exact names handed
 * to the variant prop.
 */
const variants = ['default', 'destructive', 'outline', 'secondary', 'ghost', 'link'] as const;
const sizes = ['sm', 'default', 'lg'] as const;

function SampleButton(button: ButtonProps) {
  const report = useReport();
  // The spread follows onPress, so a caller's own handler replaces the reporting one.
  // LoadingSampleButton depends on this order: reversed, its load would never be passed on.
  return <Button onPress={() => report('onPress', button.children)} {...button} />;
}

function LoadingSampleButton() {
  const [loading, setLoading] = useState(false);
  const load = () => {
    setLoading(true);
    // Loading turns true at once and false again 1500 ms later, so one press shows the whole cycle
    // and leaves the button as it began.
    setTimeout(() => setLoading(false), 1500);
  };
  return (
    <SampleButton loading={loading} onPress={load}>
      Save
    </SampleButton>
  );
}

const Row = (props: { children: React.ReactNode }) => (
  <View className="flex-row flex-wrap items-center gap-3" {...props} />
);

export const Buttons = () => (
  <>
    <Specimen name="Variants">
      <Row>
        {variants.map((variant) => (
          <SampleButton key={variant} variant={variant}>
            {variant}
          </SampleButton>
        ))}
      </Row>
    </Specimen>
    <Specimen name="Sizes">
      <Row>
        {sizes.map((size) => (
          <SampleButton key={size} size={size}>
            {size}
          </SampleButton>
        ))}
        <SampleButton size="icon" variant="outline" aria-label="One">
          1
        </SampleButton>
        <SampleButton shape="pill" hover="slide">
          pill, slides
        </SampleButton>
      </Row>
    </Specimen>
    <Specimen name="Disabled">
      <Row>
        {variants.map((variant) => (
          <SampleButton key={variant} variant={variant} disabled>
            {variant}
          </SampleButton>
        ))}
      </Row>
    </Specimen>
    <Specimen name="Loading: shown, hidden, after a press">
      <Row>
        <SampleButton loading>Save</SampleButton>
        <SampleButton loading renderLoader={false}>
          Save
        </SampleButton>
        <LoadingSampleButton />
      </Row>
    </Specimen>
    <Specimen name="Sharing a row; a long label">
      <View className="flex-row gap-3">
        <SampleButton variant="outline" className="flex-1">
          Decline
        </SampleButton>
        <SampleButton className="flex-1">Accept</SampleButton>
      </View>
      <SampleButton variant="secondary">Transfer both of your tickets to somebody who will be there</SampleButton>
    </Specimen>
    <Specimen name="In a light scope">
      <ScopedTheme theme="light">
        <View className="rounded-lg bg-background p-4">
          <SampleButton>Light</SampleButton>
        </View>
      </ScopedTheme>
    </Specimen>
  </>
);
