import { View } from 'react-native';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { EventPageSection } from '@/features/event-look/EventPageSection';
import { useMapPicker } from '@/features/event-look/useMapPicker';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { EventTextSize } from '@/ui/foundation/tokens/eventLook';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { VexoStaticMapBox } from './VexoStaticMapBox';

type Place = { location: { lat: number; lng: number }; address: string };

/** Where the event takes place. The address and the map both offer the way there. */
export function EventVenueSection(place: Place) {
  const { palette } = useEventPageContext();
  const { openMapPicker } = useMapPicker(place);

  return (
    <EventPageSection title="Location">
      <EventPageLocation {...place} />
      <View style={{ marginVertical: Spacing.M }}>
        <VexoStaticMapBox
          location={place.location}
          lightMode={palette.lightMode}
          pointColor={palette.accentColor}
          onPress={openMapPicker}
        />
      </View>
    </EventPageSection>
  );
}

function EventPageLocation(place: Place) {
  const { palette } = useEventPageContext();
  const { openMapPicker } = useMapPicker(place);
  const press = () => {
    haptic('medium');
    openMapPicker();
  };

  return (
    // The touch area grows upwards only, because the map stands right below.
    <Pressable role="button" onPress={press} style={{ paddingTop: Spacing.XL, marginTop: -Spacing.XL }}>
      <Paragraph style={{ color: palette.textSecondary, fontSize: EventTextSize.body }}>{place.address}</Paragraph>
    </Pressable>
  );
}
