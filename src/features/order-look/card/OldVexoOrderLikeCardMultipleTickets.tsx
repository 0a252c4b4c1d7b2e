import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Paragraph, type ParagraphProps } from '@/ui/foundation/text/Paragraph';
import type { TicketForDisplay } from './ticketLabels';

const MAX_LINES = 2;
const LINE_HEIGHT = 18;

interface Props {
  tickets: TicketForDisplay[];
  textColor: string;
}

/** As many ticket types as two lines can hold, and how many tickets there are beside them. */
export function OldVexoOrderLikeCardMultipleTickets(props: Props) {
  const key = props.tickets.map(({ totalTickets, ticketName }) => `${totalTickets}-${ticketName}`).join('|');
  return <FittingTickets key={key} cacheKey={key} {...props} />;
}

function FittingTickets({ cacheKey, tickets, textColor }: Props & { cacheKey: string }) {
  const { fontScale } = useWindowDimensions();
  const [isMeasured, setMeasured] = useState(getFittingCount(cacheKey) !== undefined);
  const [count, setCount] = useState(getFittingCount(cacheKey) ?? tickets.length);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const lines = Math.round(nativeEvent.layout.height / (LINE_HEIGHT * fontScale));
    if (lines > MAX_LINES && count > 1) {
      setCount(count - 1);
    } else {
      setMeasurementCache(cacheKey, count);
      setMeasured(true);
    }
  };

  const text: ParagraphProps = {
    variants: ['semibold', 'right'],
    style: { color: textColor, lineHeight: LINE_HEIGHT },
    children: describeTickets(tickets, count),
  };
  return (
    <View style={styles.fill}>
      <Paragraph {...text} numberOfLines={MAX_LINES} />
      {!isMeasured && (
        // Each try has a new view: `onLayout` doesn't report a height that has stayed the same.
        <View key={count} testID="measured" aria-hidden onLayout={measure} style={styles.copy}>
          <Paragraph {...text} />
        </View>
      )}
    </View>
  );
}

function describeTickets(tickets: TicketForDisplay[], count: number) {
  const named = tickets.slice(0, count).map(({ totalTickets, ticketName }) => `${totalTickets}x ${ticketName}`.trim());
  const rest = tickets.slice(count).reduce((sum, { totalTickets }) => sum + totalTickets, 0);
  return named.join(', ') + (rest > 0 ? ` + ${rest} more` : '');
}

const MAX_ENTRIES = 50;

/** How many types of a ticket list fit on a card. Cards come and go; the same few lists come back. */
const fittingCounts = new Map<string, number>();

const getFittingCount = (ticketList: string) => fittingCounts.get(ticketList);

function setMeasurementCache(ticketList: string, count: number) {
  fittingCounts.delete(ticketList);
  fittingCounts.set(ticketList, count);
  const [oldest] = fittingCounts.keys();
  if (fittingCounts.size > MAX_ENTRIES) fittingCounts.delete(oldest);
}

const styles = StyleSheet.create({
  fill: { alignSelf: 'stretch' },
  copy: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
});
