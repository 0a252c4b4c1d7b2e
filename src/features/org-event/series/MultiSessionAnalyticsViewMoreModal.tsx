import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import { ArrowRight } from 'lucide-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/domain/dates/format';
import { dateInZone } from '@/domain/dates/timezones';
import type { MultiSessionChildEvent, MultiSessionEvent } from '@/features/event-data/useGetMultiSessionEvent';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { VexoList } from '@/ui/foundation/lists/VexoList';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

/** Leads from a series' figures to those of each date. */
export function MultiSessionAnalyticsViewMoreModal({ mse }: { mse: MultiSessionEvent }) {
  const { push } = useSafeRouter();
  const [isOpen, setOpen] = useState(false);

  const openOverview = (eventId: string) => {
    push({ pathname: '/groups/[groupId]/event/[eventId]', params: { groupId: mse.groupID, eventId } });
    setOpen(false);
  };

  return (
    <>
      <LegacyButton variant="outline" onPress={() => setOpen(true)}>
        View Individual Event Analytics
      </LegacyButton>
      <Modal isOpen={isOpen} onClose={() => setOpen(false)} snapPoints={['50%']} onCancelText="" onDoneText="Close">
        <DateList events={mse.events} onOpen={openOverview} />
      </Modal>
    </>
  );
}

function DateList({ events, onOpen }: { events: MultiSessionChildEvent[]; onOpen: (eventId: string) => void }) {
  const renderScrollComponent = useBottomSheetScrollableCreator();
  return (
    <View style={styles.list}>
      <VexoList
        renderScrollComponent={renderScrollComponent}
        tabBarAwareFooter={false}
        gap={Spacing.L}
        data={events}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => <DateRow event={item} onPress={() => onOpen(item._id)} />}
        contentContainerStyle={styles.dates}
      />
    </View>
  );
}

function DateRow({ event, onPress }: { event: MultiSessionChildEvent; onPress: () => void }) {
  const day = formatDate(dateInZone(event.startUtc, event.timezone), '(M/D)');
  return (
    <View style={styles.row}>
      <VexoImage source={{ uri: event.flyer }} transformOptions={{ width: 160 }} style={styles.flyer} />
      <View style={styles.texts}>
        <Paragraph numberOfLines={2}>{event.name}</Paragraph>
        <Paragraph variants="grey">{day}</Paragraph>
      </View>
      <Pressable role="button" aria-label={`Event Overview ${day}`} onPress={onPress} style={styles.link}>
        <Paragraph variants="xs" allowFontScaling={false}>
          Event Overview
        </Paragraph>
        <ArrowRight size={16} color={Colors.white} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  dates: { paddingBottom: Spacing['5XL'] },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.L },
  flyer: { width: 50, height: 50, borderRadius: BorderRadius.S },
  texts: { flex: 1, gap: Spacing.XXS },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
});
