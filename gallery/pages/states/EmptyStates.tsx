/*
 * Shows what a screen draws when it has nothing to list or cannot find its page.
 * ListEmptyPlaceholder appears with all its parts, with a title alone and in its no-internet
 * variant, and PageNotFound with and without an icon in its button. The actions go to report,
 * under a different word for each.
 */
import { ArrowRight, Ticket } from 'lucide-react-native';
import { View } from 'react-native';
import { PageNotFound } from '@/ui/foundation/layout/PageNotFound';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { Colors } from '@/ui/foundation/tokens/colors';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * A black ground behind each placeholder, whatever the page around it uses.
 */
const surface = { backgroundColor: Colors.black };

export function EmptyStates() {
  const report = useReport();
  // The no-internet sample passes no title or subtitle and leaves the wording to the variant. The
  // two PageNotFound samples come from one array, whose second entry is undefined: the key is then
  // 'plain', and buttonIcon stays unset. Each gets a height of 360, because a component made for a
  // whole page has no screen to fill here.
  return (
    <>
      <Specimen name="ListEmptyPlaceholder">
        <View style={surface}>
          <ListEmptyPlaceholder
            visual={<Ticket size={50} color={Colors.grey} />}
            title="No tickets yet"
            subtitle="Your tickets show up here as soon as you have bought some."
            ctaText="Find an event"
            ctaHandler={() => report('ctaHandler')}
          />
        </View>
      </Specimen>
      <Specimen name="a title alone · a text without an action draws no button">
        <View style={surface}>
          <ListEmptyPlaceholder title="Nobody you know is going" ctaText="Invite" />
        </View>
      </Specimen>
      <Specimen name="no-internet">
        <View style={surface}>
          <ListEmptyPlaceholder variant="no-internet" ctaText="Try again" ctaHandler={() => report('again')} />
        </View>
      </Specimen>
      <Specimen name="PageNotFound, with and without an icon">
        {[<ArrowRight key="icon" size={16} color={Colors.black} />, undefined].map((icon) => (
          <View key={icon ? 'icon' : 'plain'} style={{ height: 360 }}>
            <PageNotFound
              headerText="Event not found"
              paragraphText="It may have been moved, or the link has lost a letter on its way."
              buttonText="Discover events"
              buttonIcon={icon}
              onButtonPress={() => report('onButtonPress')}
            />
          </View>
        ))}
      </Specimen>
    </>
  );
}
