import { getEventPageDateDisplay } from '@/domain/dates/eventDateLine';
import { EventGroup } from '@/features/event-look/EventGroup';
import { EventVisualsTextInput } from '@/features/event-visuals/EventVisualsTextInput';
import { useNow } from '@/platform/device/useNow';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { BorderRadius, Sizing } from '@/ui/foundation/tokens/measures';
import type { DatedSeries } from './DatedSeries';
import { DESCRIPTION_PROMPT, SeriesDescription } from './SeriesDescription';
import { SeriesFlyer } from './SeriesFlyer';
import type { SeriesEdits, SeriesValues } from './useSeriesEdits';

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
          wrapperStyle={rounded}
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
          wrapperStyle={rounded}
        />
      ) : (
        <SeriesDescription description={description} onAdd={onAddDescription} />
      )}
    </>
  );
}

const rounded = { borderRadius: BorderRadius.S };
