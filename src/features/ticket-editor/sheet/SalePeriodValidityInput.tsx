/*
 * Offers two date ranges that can be switched on and off, one for selling a ticket and one for
 * scanning it. Each range keeps its dates in a small form of its own, which takes only its
 * starting values from the ticket. A toggle or a confirmed date sends the range up, where it
 * becomes two separate sale fields or one validity object. The error texts come from the parent.
 */
import { useState } from 'react';
import { type Control, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { EventVisualsDateTimeInput } from '@/features/event-visuals/EventVisualsDateTimeInput';
import { EventVisualsSwitch } from '@/features/event-visuals/EventVisualsSwitch';
import { useNow } from '@/platform/device/useNow';
import { ErrorLine, type TicketEvent, type TicketInputProps } from './inputParts';

interface Props extends TicketInputProps {
  event: TicketEvent;
  onSaleError?: string;
  validityError?: string;
}

/** When a ticket can be bought, and when it can be scanned. */
export function SalePeriodValidityInput({ ticket, onChangeTicket, event, onSaleError, validityError }: Props) {
  const { startUtc, endUtc, timezone, isMultiSession } = event;
  const now = useNow();
  // Both ranges share the event's end as their latest date, and have no such limit while the end
  // is unknown. An event with several sessions disables both switches.
  const shared = { timezone, disabled: isMultiSession, maximumDate: endUtc ? new Date(endUtc) : undefined };
  return (
    <>
      <PeriodInput
        {...shared}
        label="Specify Sale Period"
        toolTipText="Enabling this option will allow you to specify the period during which the ticket can be purchased"
        minimumDate={now}
        defaultValues={{ start: ticket.onSaleUtc, end: ticket.endSaleUtc }}
        onChange={(period) => onChangeTicket({ onSaleUtc: period?.start, endSaleUtc: period?.end })}
      />
      <ErrorLine message={onSaleError} />
      <PeriodInput
        {...shared}
        label="Specify Validity Period"
        toolTipText="Enabling this option will allow you to specify the period during which the ticket can be scanned"
        minimumDate={startUtc ? new Date(startUtc) : now}
        defaultValues={{ start: ticket.validity?.validAfter, end: ticket.validity?.validBefore }}
        onChange={(period) =>
          onChangeTicket({ validity: period && { validAfter: period.start, validBefore: period.end } })
        }
      />
      <ErrorLine message={validityError} />
      {isMultiSession && (
        <ErrorLine message="Sale / Validity periods are not currently supported for tickets within recurring events." />
      )}
    </>
  );
}

type Period = { start?: string; end?: string };

interface PeriodProps {
  label: string;
  toolTipText: string;
  disabled: boolean;
  defaultValues: Period;
  /** Called without a period while it is switched off; its dates come back with it. */
  onChange: (period?: Period) => void;
  minimumDate: Date;
  maximumDate?: Date;
  timezone?: string;
}

/**
 * What is left in picker, the two limits and the time zone, goes unchanged to both date fields.
 */
function PeriodInput({ label, toolTipText, disabled, defaultValues, onChange, ...picker }: PeriodProps) {
  // The form lives here and not in DateInput, because the date fields are removed while the switch
  // is off and the dates have to outlast them. The default values count only at the first render,
  // so a later change of the ticket doesn't reach the form.
  const { control, getValues } = useForm<Period>({ defaultValues });
  // One date is enough for the range to start switched on.
  const [isOn, setOn] = useState(!!(defaultValues.start || defaultValues.end));

  // Switching off reports undefined, which clears both sale dates or the whole validity. Switching
  // on reports what the form still holds; for a ticket that never had dates that is a period with
  // neither start nor end.
  const toggle = (on: boolean) => {
    setOn(on);
    onChange(on ? getValues() : undefined);
  };

  return (
    <>
      <EventVisualsSwitch {...{ label, toolTipText, disabled }} value={isOn} onChange={toggle} />
      {isOn && <DateInput {...picker} control={control} onConfirm={() => onChange(getValues())} />}
    </>
  );
}

type DateInputProps = Pick<PeriodProps, 'minimumDate' | 'maximumDate' | 'timezone'> & {
  control: Control<Period>;
  /**
   * Carries no date. The parent reads both ends from the form, so a picked date must be in the
   * form before this is called.
   */
  onConfirm: () => void;
};

function DateInput(field: DateInputProps) {
  return (
    <View style={styles.row}>
      <View style={styles.half}>
        <EventVisualsDateTimeInput {...field} mode="datetime" name="start" placeholder="Start" />
      </View>
      <View style={styles.half}>
        <EventVisualsDateTimeInput {...field} mode="datetime" name="end" placeholder="End" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 1 },
  half: { flex: 1 },
});
