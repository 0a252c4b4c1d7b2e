import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { copyWithToast } from '@/shell/sharing/share';
import { formatPrice, getCurrencySymbol } from '@/shell/text/money';
import { ShareButton } from '@/ui/controls/links/ShareButton';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, normalize, Spacing } from '@/ui/foundation/tokens/measures';
import type { SharecutAffiliation } from './sharecutEarnings';
import { useOpenSharecutExperiment } from './useSharecutExperiment';

type Props = { affiliation: SharecutAffiliation; hasntCompletedStripeOnboard: boolean; sharesOnScreenshot: boolean };

/** One link, with its event and with what it has brought in. */
export function AffiliationCard({ affiliation, hasntCompletedStripeOnboard, sharesOnScreenshot }: Props) {
  const { id, eventId, eventUrl, eventName, groupName, flyer, link, clicks, ticketsSold, totalSales, currency } =
    affiliation;
  const experiment = useOpenSharecutExperiment(eventId, eventUrl);
  const { trackSharecutLinkShared } = useTrackRudderStackEvent();
  const { showToast } = useToast();

  const trackShared = () => void (link && trackSharecutLinkShared(link, { experiment }));
  const copy = () => void (link && copyWithToast(link, showToast, 'Link copied to clipboard').then(trackShared));

  return (
    <LinearGradient colors={[Colors.backgroundMediumDark, Colors.black]} style={styles.card}>
      <VexoImage source={{ uri: flyer }} recyclingKey={id} contentFit="cover" style={styles.flyer} />
      <View style={styles.facts}>
        <View>
          <Paragraph variants={['xs', 'grey', 'uppercase']} numberOfLines={1}>
            {groupName}
          </Paragraph>
          <Paragraph variants={['large', 'bold', 'uppercase']} numberOfLines={2}>
            {eventName}
          </Paragraph>
        </View>
        <View style={styles.figures}>
          <Figure label="Clicks" value={clicks} />
          <Figure label="Tickets Sold" value={ticketsSold} />
          <Figure label="Earnings" value={formatPrice(totalSales, getCurrencySymbol(currency))} />
        </View>
        {hasntCompletedStripeOnboard ? (
          <Paragraph variants={['center', 'error']}>Connect a debit card to view your link!</Paragraph>
        ) : (
          <View style={styles.linkRow}>
            <Pressable
              role="button"
              aria-label={`Copy your link to ${eventName}`}
              onPress={copy}
              style={styles.linkBox}
            >
              <Paragraph variants={['xs', 'underline']} numberOfLines={1} ellipsizeMode="middle">
                {link}
              </Paragraph>
            </Pressable>
            <ShareButton size={20} url={link} onShareCallback={trackShared} triggerOnScreenshot={sharesOnScreenshot} />
          </View>
        )}
      </View>
    </LinearGradient>
  );
}

const Figure = ({ label, value }: { label: string; value: string | number }) => (
  <View>
    <Paragraph variants="large">{value}</Paragraph>
    <Paragraph variants={['xs', 'grey']}>{label}</Paragraph>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    minHeight: normalize(180),
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Colors.borderDark,
    overflow: 'hidden',
  },
  flyer: { width: '32%' },
  facts: { flex: 1, justifyContent: 'space-between', gap: Spacing.L, padding: Spacing.L },
  figures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: Spacing.S },
  linkRow: { flexDirection: 'row', alignItems: 'center', gap: Spacing.L },
  linkBox: { flex: 1, padding: Spacing.M, borderWidth: 1, borderColor: Colors.grey, borderRadius: BorderRadius.S },
});
