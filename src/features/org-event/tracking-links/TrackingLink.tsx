import { StyleSheet, View } from 'react-native';
import type { CurrencyCode } from '@/domain/countries';
import { DEFAULT_VEXO_TRACKING_LINK } from '@/domain/links/trackingLinks';
import type { OrgEvent } from '@/services/api/data/useGetEvent';
import { buildEventUrl } from '@/shell/sharing/links';
import { copyWithToast, shareWithToast } from '@/shell/sharing/share';
import { useLocale, withAbbreviation, withCurrency } from '@/shell/text/money';
import { IconButton } from '@/ui/controls/small-buttons/IconButton';
import { HeaderSkeleton, LegacySkeleton } from '@/ui/foundation/media/skeletons';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Header } from '@/ui/foundation/text/Header';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { TrackingLinkBadge } from './TrackingLinkBadge';
import type { TrackingLinkStats } from './trackingLinkCalls';

type OfEvent = { event: Pick<OrgEvent, 'url' | 'currency'> };

export const TrackingLink = ({
  trackingLink: { value, ...figures },
  event,
  loading = false,
}: OfEvent & { trackingLink: TrackingLinkStats; loading?: boolean }) => (
  <TrackingLinkOrTextBlast
    {...figures}
    name={value}
    currency={event.currency}
    link={buildEventUrl({ eventUrl: event.url, trackingLink: value }).href}
    loading={loading}
  />
);

export const TextBlast = ({ textBlast: { value, ...figures }, event }: OfEvent & { textBlast: TrackingLinkStats }) => (
  <TrackingLinkOrTextBlast {...figures} name={value} currency={event.currency} />
);

interface Props {
  name: string;
  clicks: number;
  ticketsSold: number;
  revenue: number;
  currency: CurrencyCode;
  link?: string;
  loading?: boolean;
}

function TrackingLinkOrTextBlast({ name, clicks, ticketsSold, revenue, currency, link, loading }: Props) {
  const locale = useLocale();
  const { showToast } = useToast();
  const pill = <LegacySkeleton width={48} height={22} borderRadius={100} />;

  return (
    <View style={styles.card}>
      <View style={styles.facts}>
        {loading ? <HeaderSkeleton variant="h6" width={120} /> : <Header variants={['h6']}>{name}</Header>}
        <View style={styles.badges}>
          {loading ? pill : <TrackingLinkBadge type="clicks" value={withAbbreviation(clicks)} />}
          {loading ? pill : <TrackingLinkBadge type="tickets" value={String(ticketsSold)} />}
          {loading ? pill : <TrackingLinkBadge type="money" value={withCurrency(locale, revenue, currency)} />}
        </View>
      </View>
      {!!link && name !== DEFAULT_VEXO_TRACKING_LINK && (
        <View style={styles.buttons}>
          <IconButton
            variant="link"
            aria-label={`Copy ${name}`}
            disabled={loading}
            mixpanelParams={{ eventName: 'Mobile-  Link Copy-  Tracking Links' }}
            onPress={() => copyWithToast(link, showToast, `Tracking link: ${name}`)}
          />
          <IconButton
            variant="share"
            aria-label={`Share ${name}`}
            disabled={loading}
            mixpanelParams={{ eventName: 'Mobile-  Link Share-  Tracking Links' }}
            onPress={() => shareWithToast(link, showToast)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    padding: Spacing.XL,
    borderRadius: BorderRadius.L,
    backgroundColor: GlobalColors.item,
  },
  facts: { flex: 1, gap: Spacing.M },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.S },
  buttons: { flexDirection: 'row', gap: Spacing['3XL'] },
});
