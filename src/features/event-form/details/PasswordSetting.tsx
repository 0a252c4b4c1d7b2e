import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { EVENT_SETTINGS_UI } from '@/domain';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsSwitch } from '@/features/event-visuals/EventVisualsSwitch';
import { EventVisualsTextInput, useBoundText } from '@/features/event-visuals/EventVisualsTextInput';

const { LABEL, TOOLTIP } = EVENT_SETTINGS_UI.PASSWORD_PROTECTED;

export function PasswordSetting({ control }: { control: EventVisualsControl }) {
  const isOn = useWatch({ control, name: 'passwordEnabled' });
  const [wasSwitched, setSwitched] = useState(false);
  // Bound while hidden too: the form checks itself at the switch, before the input has come or gone.
  const password = useBoundText({
    control,
    name: 'password',
    rules: { validate: (value, { passwordEnabled }) => !passwordEnabled || !!value },
  });

  return (
    <>
      <EventVisualsSwitch.Controlled
        control={control}
        name="passwordEnabled"
        label={LABEL}
        toolTipText={TOOLTIP}
        onChangeCallback={() => setSwitched(true)}
      />
      {!!isOn && (
        <EventVisualsTextInput
          {...password}
          isRequired
          placeholder="Event Page Password"
          autoCapitalize="none"
          autoCorrect={false}
          autoFocus={wasSwitched}
        />
      )}
    </>
  );
}
