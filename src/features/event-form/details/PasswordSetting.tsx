import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { EVENT_SETTINGS_UI } from '@/domain/events/organizerTexts';
import { readPassword } from '@/domain/secrets';
import type { EventVisualsControl, EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsSwitch } from '@/features/event-visuals/EventVisualsSwitch';
import { EventVisualsTextInput, useBoundText } from '@/features/event-visuals/EventVisualsTextInput';

const { LABEL, TOOLTIP } = EVENT_SETTINGS_UI.PASSWORD_PROTECTED;

// React Hook Form doesn't check a valid form again when a field without a rule changes. So the switch has it too.
const rules = {
  validate: (_: unknown, { passwordEnabled, password }: EventVisualsFormValues) =>
    !passwordEnabled || !!readPassword(password ?? ''),
};

export function PasswordSetting({ control }: { control: EventVisualsControl }) {
  const isOn = useWatch({ control, name: 'passwordEnabled' });
  const [wasSwitched, setSwitched] = useState(false);
  // The form checks itself at the switch, before the input has come or gone. So the field is bound while hidden, too.
  const password = useBoundText({ control, name: 'password', rules });

  return (
    <>
      <EventVisualsSwitch.Controlled
        control={control}
        name="passwordEnabled"
        rules={rules}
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
