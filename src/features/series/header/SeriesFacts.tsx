import { CloudUpload } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { getEventPageDateDisplay } from '@/domain/dates/eventDateLine';
import type { MultiSessionEvent } from '@/features/event-data/useGetMultiSessionEvent';
import { EventGroup } from '@/features/event-look/EventGroup';
import { EventVisualsTextInput } from '@/features/event-visuals/EventVisualsTextInput';
import { useNow } from '@/platform/device/useNow';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, IconSizing, Sizing } from '@/ui/foundation/tokens/measures';
import type { SeriesEdits, SeriesValues } from './useSeriesEdits';

/** A series that can be drawn. One without events has no dates, and one without a name was stored by mistake. */
export type DatedSeries = MultiSessionEvent & { startUtc: string; endUtc: string };

export const hasDates = (series: MultiSessionEvent): series is DatedSeries =>
  !!(series.name && series.startUtc && series.endUtc);

const DESCRIPTION_PROMPT = 'Add a description for this event series...';

interface Props {
  series: DatedSeries;
  values?: Pick<SeriesValues, 'name' | 'description' | 'flyer'>;
  /** The last date, where it has been moved. */
  endUtc?: string;
  /** Present while an organizer changes the series. */
  editing?: { edit: (change: SeriesEdits) => void; chooseFlyer: () => void };
  onAddDescription?: () => void;
}

/** What a series is, who runs it, and when it takes place. */
export function SeriesFacts({ series, values, endUtc = series.endUtc, editing, onAddDescription }: Props) {
  const now = useNow();
  const { group, startUtc, timezone } = series;
  const { name, description = '', flyer } = values ?? series;

  return (
    <>
      <SeriesFlyer flyer={flyer} onChange={editing?.chooseFlyer} />
      {editing ? (
        <EventVisualsTextInput
          aria-label="Name"
          value={name}
          onChangeText={(name) => editing.edit({ name })}
          inputStyle={{ fontSize: Sizing.XL }}
          wrapperStyle={styles.field}
        />
      ) : (
        <Paragraph role="heading" variants={['xl', 'tracking-tight', 'bold']}>
          {name}
        </Paragraph>
      )}
      <EventGroup groupInfo={{ name: group.name, groupId: group._id, aviUri: group.avi, verified: group.verified }} />
      <Paragraph variants="small">{getEventPageDateDisplay(startUtc, endUtc, timezone, now, true, false)}</Paragraph>
      {editing ? (
        <EventVisualsTextInput
          aria-label="Description"
          value={description}
          onChangeText={(description) => editing.edit({ description })}
          placeholder={DESCRIPTION_PROMPT}
          numberOfLines={4}
          wrapperStyle={styles.field}
        />
      ) : (
        <SeriesDescription description={description} onAdd={onAddDescription} />
      )}
    </>
  );
}

/** The picture of a series. While it can be changed, `onChange` asks for another one. */
function SeriesFlyer({ flyer, onChange }: { flyer: string; onChange?: () => void }) {
  const picture = <VexoImage source={{ uri: flyer }} style={styles.picture} />;
  if (!onChange) return picture;
  return (
    <PressableScaled aria-label="Choose a flyer" onPress={onChange}>
      <UploadFlyerOverlay>{picture}</UploadFlyerOverlay>
    </PressableScaled>
  );
}

const UploadFlyerOverlay = ({ children }: PropsWithChildren) => (
  <>
    {children}
    <View style={styles.overlay}>
      <CloudUpload size={IconSizing.MEGA} color={Colors.primary} />
    </View>
  </>
);

interface DescriptionProps {
  description: string;
  /** For the people who run the series: without a description it asks for one. */
  onAdd?: () => void;
}

function SeriesDescription({ description, onAdd }: DescriptionProps) {
  if (description) return <Paragraph variants={['small', 'grey']}>{description}</Paragraph>;
  if (!onAdd) return null;
  return (
    <Pressable role="button" onPress={onAdd}>
      <Paragraph variants={['small', 'grey', 'italic']}>{DESCRIPTION_PROMPT}</Paragraph>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  field: { borderRadius: BorderRadius.S },
  picture: { width: '100%', height: 200, borderRadius: BorderRadius.M },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BorderRadius.M,
    backgroundColor: Colors.opacityHalf,
  },
});
