/*
 * Shows `NumberIncrement` in its expanding, always expanded and pill variants, with different
 * bounds, steps and start values. The steppers write to one form. `Line` reads a single field back
 * and prints it beside its stepper, while `ReportValues` follows the whole form and reports it, so
 * both show what the form holds and not what a stepper draws.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { type Control, type UseFormReturn, useForm, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { NumberIncrement } from '@/ui/controls/stepper/NumberIncrement';
import { Row } from '@/ui/foundation/layout/stacks';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * Some starts lie outside the bounds given below: `tickets` is 0 with a minimum of 2, and
 * `waitlist` is 12 with a maximum of 10. `packs` counts by threes up to 7, so from 0 it goes to 3
 * and 6, and a further step to 9 would pass the limit.
 */
const defaultValues = { tickets: 0, packs: 0, table: 2, waitlist: 12, empty: undefined, guests: 0, free: 0 };
/**
 * Takes the names from `defaultValues`, so a field added there is known here too. The value types
 * are replaced by an optional number, since `empty` would otherwise be typed as undefined and
 * could not take a number later.
 */
type Quantities = { [Name in keyof typeof defaultValues]?: number };

/**
 * Puts a stepper, passed as children, in a row with its field's name and value. `name` has to be
 * given here and to the stepper alike, or the text would show a different field from the one being
 * changed.
 */
function Line({
  children,
  control,
  name,
}: PropsWithChildren<{ control: Control<Quantities>; name: keyof Quantities }>) {
  // Watching by name makes this row follow its own field. The `??` below keeps a zero, giving
  // 'tickets: 0', and writes 'empty' for undefined; `||` would turn the zero into 'empty' as well.
  const held = useWatch({ control, name });
  return (
    <Row justify="between" className="min-h-14 rounded-2xl bg-neutral-900 px-4">
      <Text variant="small" className="text-neutral-300">{`${name}: ${held ?? 'empty'}`}</Text>
      {children}
    </Row>
  );
}

/**
 * Draws nothing. As a component of its own it keeps the subscription to the whole form out of
 * `Steppers`, so a change of value renders this piece again and not the whole page through that
 * watch.
 */
function ReportValues({ control }: Pick<UseFormReturn<Quantities>, 'control'>) {
  const report = useReport();
  // The effect that follows depends on these values alone. It also runs after the first render, so
  // the start values are reported before anything is pressed. `report` is left out of the list
  // because a new function identity would otherwise trigger a report with no change in the form.
  const values = useWatch({ control });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each change
  useEffect(() => report('form', values), [values]);
  return null;
}

export function Steppers() {
  const report = useReport();
  // `waitlist` is bound to two steppers, so a press on either moves both lines. Their bounds
  // differ: the large one has a minimum of 1, the other is given a maximum alone.
  const { control } = useForm<Quantities>({ defaultValues });
  return (
    <>
      <ReportValues control={control} />
      <Specimen name="expanding: 2 to 4; by threes up to 7; starts at 2">
        <Line control={control} name="tickets">
          <NumberIncrement
            variant="expanding"
            control={control}
            name="tickets"
            aria-label="tickets"
            minValue={2}
            maxValue={4}
            onIncrementCallback={() => report('onIncrementCallback')}
          />
        </Line>
        <Line control={control} name="packs">
          <NumberIncrement
            variant="expanding"
            control={control}
            name="packs"
            aria-label="packs"
            increment={3}
            maxValue={7}
            color={Colors.secondary}
            textColor={Colors.secondary}
          />
        </Line>
        <Line control={control} name="table">
          <NumberIncrement variant="expanding" control={control} name="table" aria-label="table" startValue={2} />
        </Line>
      </Specimen>
      <Specimen name="alwaysExpanded: up to 10; empty, from 2; large">
        <Line control={control} name="waitlist">
          <NumberIncrement
            variant="alwaysExpanded"
            control={control}
            name="waitlist"
            aria-label="waitlist"
            maxValue={10}
          />
        </Line>
        <Line control={control} name="empty">
          <NumberIncrement variant="alwaysExpanded" control={control} name="empty" aria-label="empty" startValue={2} />
        </Line>
        <Line control={control} name="waitlist">
          <NumberIncrement
            variant="alwaysExpanded"
            size="large"
            control={control}
            name="waitlist"
            aria-label="large"
            minValue={1}
            maxValue={10}
            color={Colors.black}
            textColor={Colors.white}
            backgroundColor={Colors.white}
          />
        </Line>
      </Specimen>
      <Specimen name="pill: from 0; without bounds">
        <View className="rounded-2xl bg-neutral-900 px-4">
          <NumberIncrement variant="pill" control={control} name="guests" label="Additional guests:" minValue={0} />
        </View>
        <View className="rounded-2xl bg-neutral-900 px-4">
          <NumberIncrement variant="pill" control={control} name="free" label="Free:" />
        </View>
      </Specimen>
    </>
  );
}
