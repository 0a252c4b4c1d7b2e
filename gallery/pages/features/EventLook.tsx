/*
 * Renders the same sample event page once for each look, to compare how palette and title font
 * carry through its parts. For each look a palette is computed, handed to the context provider for
 * the parts inside, and also read directly for the backdrop and the group's text. Buttons and Rest
 * stand inside the provider and get no palette as a prop. Each look mounts its own copy of them,
 * so expanding a section in one leaves the others as they are.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { EventGroup } from '@/features/event-look/EventGroup';
import { EventPageButton } from '@/features/event-look/EventPageButton';
import { EventPageContextProvider } from '@/features/event-look/EventPageContext';
import { EventPageSection } from '@/features/event-look/EventPageSection';
import { EventPageTitle } from '@/features/event-look/EventPageTitle';
import { EventPageVenueDate } from '@/features/event-look/EventPageVenueDate';
import { getEventPagePalette } from '@/features/event-look/getEventPagePalette';
import { ShowMoreSection } from '@/features/event-look/ShowMoreSection';
import { useCountdown } from '@/features/event-look/useCountdown';
import { useMapPicker } from '@/features/event-look/useMapPicker';
import { WaitlistCountdownChip } from '@/features/event-look/WaitlistCountdownChip';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * Light and dark modes are each paired with two accents, among them white on dark and black on
 * light, where contrast with the accent matters most. The names are used as React keys and must
 * differ. The last font is deliberately unknown, to show the title's fallback.
 */
const looks = [
  { name: 'Dark, white accent', lightMode: false, accentColor: '#FFFFFF', font: 'NHGDisplay-Bold' },
  { name: 'Dark, red accent', lightMode: false, accentColor: '#E63946', font: 'Caprasimo' },
  { name: 'Light, yellow accent', lightMode: true, accentColor: '#FFCC00', font: 'Cormorant' },
  { name: 'Light, black accent; a font that nobody knows', lightMode: true, accentColor: '#000000', font: 'Comic' },
];

/**
 * Taking out name and font leaves lightMode and accentColor in look, the two values the palette is
 * made from. The sample event starts at 02:00 UTC and ends at 07:00 UTC, which in New York in
 * winter is 21:00 the evening before until 02:00, so its range crosses midnight there.
 */
export const EventLook = () =>
  looks.map(({ name, font, ...look }) => {
    const palette = getEventPagePalette(look);
    return (
      <Specimen key={name} name={name}>
        <EventPageContextProvider palette={palette} eventId="">
          <View className="gap-8 rounded-lg p-4" style={{ backgroundColor: palette.backgroundPrimary }}>
            <EventGroup groupInfo={{ name: 'Harbour Nights', verified: true }} textColor={palette.textPrimary} />
            <EventPageTitle title="A Night by the River" font={font} />
            <EventPageVenueDate
              venueName="The Boathouse"
              startUtc={new Date('2030-01-05T02:00:00Z')}
              endUtc={new Date('2030-01-05T07:00:00Z')}
              timezone="America/New_York"
              dateDisplayOptions={{ displayEndTime: true }}
            />
            <Buttons />
            <Rest />
          </View>
        </EventPageContextProvider>
      </Specimen>
    );
  });

function Buttons() {
  const report = useReport();
  // Shared by the two enabled buttons, so their reports are alike. The sold-out and loading ones
  // get no handler.
  const press = () => report('onPress');
  return (
    <View className="gap-3">
      <EventPageButton usePrimaryColor onPress={press}>
        Buy tickets from $20.00
      </EventPageButton>
      <EventPageButton useBorder onPress={press}>
        Unlock event
      </EventPageButton>
      <EventPageButton usePrimaryColor disabled>
        This event is sold out
      </EventPageButton>
      <EventPageButton usePrimaryColor loading />
    </View>
  );
}

function Rest() {
  const [isExpanded, setExpanded] = useState(false);
  // Begins at 90 so that the display has both a minute and seconds to show.
  const { displayString } = useCountdown({ initialSeconds: 90 });
  // The hook is called during render and returns the function that the button below runs when
  // pressed.
  const { openMapPicker } = useMapPicker({ location: { lat: 40.7, lng: -74 }, address: '2 Furman Street, Brooklyn' });
  return (
    <EventPageSection title="A section">
      <View className="flex-row items-center gap-3">
        <ShowMoreSection isExpanded={isExpanded} onToggle={setExpanded} />
        <WaitlistCountdownChip countdownDisplayString={displayString} className="bg-accent" />
      </View>
      <EventPageButton onPress={openMapPicker}>The way there</EventPageButton>
    </EventPageSection>
  );
}
