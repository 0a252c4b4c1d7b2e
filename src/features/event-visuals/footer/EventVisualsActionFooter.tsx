import { StyleSheet, View } from 'react-native';
import { EventPageFooterButtonsWrapper } from '@/features/event-look/EventPageFooterButtonsWrapper';
import { NoToastHere } from '@/ui/foundation/overlays/NoToastHere';
import { useEventVisualsContext } from '../EventVisualsContext';
import { EventVisualsSection, type SectionTitle } from '../EventVisualsSection';
import { EventVisualsSaveCancel, type SaveCancelProps } from './EventVisualsSaveCancel';

interface Props extends Omit<SaveCancelProps, 'showWarningOnCancel'> {
  title?: SectionTitle;
  isFormDirty?: boolean;
  isFormValid?: boolean;
  isSubmitting?: boolean;
  /** The last save succeeded, and nothing has changed since. */
  isSubmitted?: boolean;
}

export function EventVisualsActionFooter({
  title = 'Edit event',
  isFormDirty = false,
  isFormValid = false,
  isSubmitting = false,
  isSubmitted = false,
  saveButtonProps,
  cancelButtonProps,
}: Props) {
  const { palette } = useEventVisualsContext();
  return (
    <EventPageFooterButtonsWrapper palette={palette}>
      <View>
        <EventVisualsSection
          title={title}
          colorOverride={palette.invertedTextColor}
          customContainerStyle={styles.flush}
        >
          <EventVisualsSaveCancel.Animated
            showWarningOnCancel={isFormDirty}
            cancelButtonProps={{ ...cancelButtonProps, text: isFormDirty ? 'Cancel' : 'Back', variant: 'dark' }}
            saveButtonProps={{
              ...saveButtonProps,
              disabled: (saveButtonProps.disabled || isSubmitting || !isFormValid) && !isSubmitted,
              loading: saveButtonProps.loading || isSubmitting,
              variant: isSubmitted ? 'success' : undefined,
            }}
          />
        </EventVisualsSection>
        {/* The title says what has become of a save. */}
        <NoToastHere />
      </View>
    </EventPageFooterButtonsWrapper>
  );
}

const styles = StyleSheet.create({ flush: { marginHorizontal: 0, paddingTop: 0 } });
