import type { ComponentProps } from 'react';
import { type Control, useController, useFormState, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { EVENT_LINEUP_DESCRIPTION_MAXLENGTH } from '@/domain/events/eventConstants';
import { EventVisualsDateTimeInput } from '@/features/event-visuals/EventVisualsDateTimeInput';
import { EventVisualsSection, SECTION_RADIUS } from '@/features/event-visuals/EventVisualsSection';
import { BottomSheetTextInput } from '@/ui/foundation/sheets/BottomSheet';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { cn } from '@/ui/foundation/tokens/cn';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { EventVisualsEditableImage } from '../EventVisualsEditableImage';
import type { LineupFormValues } from './lineupForm';

interface Props {
  control: Control<LineupFormValues>;
  timezone?: string;
  isUploading: boolean;
  onPickPhoto: (uri: string) => void;
}

export function EventVisualsAddLineupSection({ control, timezone, isUploading, onPickPhoto }: Props) {
  const avi = useWatch({ control, name: 'avi' });
  const { errors } = useFormState({ control });
  const missing = [errors.avi, errors.name, errors.link].flatMap((error) => error?.message ?? []).join(' ');
  const time = { control, timezone, mode: 'time', wrapperStyle: styles.time } as const;

  return (
    <EventVisualsSection customContainerStyle={styles.section} customChildrenContainerStyle={styles.fields}>
      <View style={styles.row}>
        <EventVisualsEditableImage
          aria-label="Photo"
          image={avi}
          isLoading={isUploading}
          onChangeImage={({ uri }) => onPickPhoto(uri)}
          borderStyle={[styles.photo, errors.avi && styles.missing]}
        />
        <View style={[styles.half, styles.fields]}>
          <Field control={control} name="name" placeholder="Name" autoCorrect={false} autoFocus />
          <Field
            control={control}
            name="link"
            placeholder="Link"
            keyboardType="url"
            autoCapitalize="none"
            autoCorrect={false}
          />
        </View>
      </View>
      {!!missing && (
        <Paragraph role="alert" variants={['small', 'error']}>
          {missing}
        </Paragraph>
      )}
      <Field
        control={control}
        name="description"
        placeholder="Description"
        multiline
        numberOfLines={4}
        maxLength={EVENT_LINEUP_DESCRIPTION_MAXLENGTH}
        textAlignVertical="top"
        className="h-26 resize-none py-3"
      />
      <View style={styles.row}>
        <View style={styles.half}>
          <EventVisualsDateTimeInput {...time} name="time.start" placeholder="Start time" />
        </View>
        <View style={styles.half}>
          <EventVisualsDateTimeInput {...time} name="time.end" placeholder="End time" />
        </View>
      </View>
    </EventVisualsSection>
  );
}

type FieldProps = ComponentProps<typeof BottomSheetTextInput> &
  Pick<Props, 'control'> & { name: 'name' | 'link' | 'description' };

function Field({ control, name, className, ...input }: FieldProps) {
  const { field, fieldState } = useController({ control, name });
  return (
    <BottomSheetTextInput
      {...input}
      aria-label={input.placeholder}
      aria-invalid={fieldState.invalid}
      value={field.value}
      onChangeText={field.onChange}
      className={cn('h-12 text-base', fieldState.invalid && 'border-destructive', className)}
    />
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: Spacing.L, paddingTop: Spacing.S },
  fields: { gap: Spacing.S, overflow: 'visible' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  half: { flex: 1 },
  photo: { width: 100, height: 100 },
  missing: { borderWidth: 1, borderColor: Colors.error },
  time: { borderRadius: SECTION_RADIUS },
});
