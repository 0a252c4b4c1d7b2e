import { StyleSheet, View } from 'react-native';
import { getEventPageDateDisplay } from '@/domain/dates/eventDateLine';
import { useNow } from '@/platform/device/useNow';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { EventTextSize } from '@/ui/foundation/tokens/eventLook';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { BuyerView } from '../order/useReceipt';

interface Props {
  eventInfo: Pick<BuyerView['eventInfo'], 'eventName' | 'startUtc' | 'timezone'>;
  subtitle: string;
  textColor: string;
}

export const ReceiptTitle = ({ eventInfo: { eventName, startUtc, timezone }, subtitle, textColor: color }: Props) => (
  <View style={styles.block}>
    <Header role="heading" variants={['h3', 'center']} numberOfLines={2} style={[styles.name, { color }]}>
      {eventName}
    </Header>
    <View>
      {subtitle ? (
        <Paragraph variants={['center', 'xs', 'bold']} numberOfLines={2} style={{ color }}>
          {subtitle}
        </Paragraph>
      ) : null}
      <Paragraph variants={['center', 'xs']} numberOfLines={1} style={{ color }}>
        {getEventPageDateDisplay(startUtc, startUtc, timezone, useNow(), false, true)}
      </Paragraph>
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { width: '100%', paddingHorizontal: Spacing.XXL, gap: Spacing.S },
  // The line is as high as its letters; the padding keeps the tails of the last one.
  name: { fontSize: EventTextSize.receipt, lineHeight: EventTextSize.receipt, paddingBottom: Spacing.XS },
});
