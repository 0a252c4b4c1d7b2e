import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { EventVisualsEditableImage } from '@/features/event-form/EventVisualsEditableImage';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsSection, SECTION_RADIUS } from '@/features/event-visuals/EventVisualsSection';
import { EventVisualsTextInput } from '@/features/event-visuals/EventVisualsTextInput';
import { Sizing, Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  control: EventVisualsControl;
  /** Gets the address of a picture on this device. */
  onPicked: (uri: string) => void;
  isUploading: boolean;
}

/** The name and picture that this event's page shows in place of the organization's own. */
export function EventVisualsOrganizerDetails({ control, onPicked, isUploading }: Props) {
  const image = useWatch({ control, name: 'displayGroupImage' });
  const [size, setSize] = useState(0);
  return (
    <EventVisualsSection title="Organizer Details">
      <View style={styles.row}>
        <EventVisualsEditableImage
          aria-label="Choose the organizer's picture"
          image={image}
          onChangeImage={({ uri }) => onPicked(uri)}
          isLoading={isUploading}
          borderRadius={SECTION_RADIUS}
          borderStyle={{ width: size, height: size }}
        />
        <View style={styles.name} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout.height)}>
          <EventVisualsTextInput.Controlled
            control={control}
            name="displayGroupName"
            placeholder="Organizer name"
            autoCapitalize="words"
            autoCorrect={false}
            wrapperStyle={styles.input}
          />
        </View>
      </View>
    </EventVisualsSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.S },
  name: { flex: 1 },
  input: { borderRadius: Sizing.S },
});
