import { StyleSheet, View } from 'react-native';
import { tryToOpen } from '@/platform/other-apps/tryToOpen';
import { openInstagram, openTwitter, openWebsite } from '@/shell/sharing/openLinks';
import { HeaderSkeleton } from '@/ui/foundation/media/skeletons';
import { CircleButton } from '@/ui/foundation/press/CircleButton';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing, TOUCH_SIZE } from '@/ui/foundation/tokens/measures';

interface SocialMediaProps {
  instagram?: string | null;
  twitter?: string | null;
  /** A whole address, unlike the two handles. */
  linkedIn?: string | null;
  profileType: keyof typeof CLICK_EVENTS;
}

export const ProfileMetricsAndSocialMedia = ({
  metrics,
  ...socials
}: SocialMediaProps & { metrics?: ProfileMetric[] }) => (
  <View style={styles.row}>
    {!!metrics?.length && <ProfileMetrics metrics={metrics} />}
    <ProfileSocialMediaIcons {...socials} />
  </View>
);

export type ProfileMetric = { label: string; metric: string | number; onPress?: () => void };

export const ProfileMetrics = ({ metrics, isLoading }: { metrics: ProfileMetric[]; isLoading?: boolean }) => (
  <View style={styles.metrics}>
    {metrics.map((metric) =>
      isLoading ? <MetricSkeleton key={metric.label} /> : <Metric key={metric.label} {...metric} />,
    )}
  </View>
);

const Metric = ({ label, metric, onPress }: ProfileMetric) => (
  <Pressable
    role={onPress && 'button'}
    disabled={!onPress}
    onPress={onPress}
    style={({ pressed }) => [styles.metric, pressed && styles.pressed]}
  >
    <Paragraph variants={['xs', 'bold']} style={styles.label}>
      {label}
    </Paragraph>
    <Paragraph variants={['xs', 'whiteWithOpacity']}>{metric}</Paragraph>
  </Pressable>
);

const MetricSkeleton = () => (
  <View style={styles.metric}>
    <HeaderSkeleton variant="h6" width={40} />
    <HeaderSkeleton variant="h4" width={40} />
  </View>
);

const CLICK_EVENTS = {
  account: 'Mobile-  Profile Socials Click-  Public Profile',
  organizer: 'Mobile-  Organizer Socials Click-  Organizer Profile',
};

const NETWORKS = [
  ['instagram', openInstagram],
  ['twitter', openTwitter],
  ['linkedIn', openWebsite],
] as const;

const ProfileSocialMediaIcons = ({ profileType, ...handles }: SocialMediaProps) => (
  <View style={styles.icons}>
    {NETWORKS.map(([social, open]) => {
      const handle = handles[social];
      return handle ? (
        <CircleButton
          key={social}
          type={social}
          size={30}
          backgroundColor={Colors.opacityZero}
          borderColor={Colors.opacityZero}
          style={styles.bareIcon}
          mixpanelParams={{ eventName: CLICK_EVENTS[profileType], mixpanelEventParams: { social } }}
          onPress={() => tryToOpen(open(handle))}
        />
      ) : null;
    })}
  </View>
);

const ICON = 18;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.S, alignItems: 'center', paddingHorizontal: Spacing.S },
  // The icons stand a finger's width apart.
  icons: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: TOUCH_SIZE - ICON,
    paddingRight: Spacing.M,
  },
  bareIcon: { width: ICON, height: 'auto', borderRadius: 0, paddingVertical: Spacing.XS },
  metrics: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // The touch area reaches above and below the two lines and takes no room.
  metric: { gap: Spacing.XXS, paddingVertical: Spacing.S, marginVertical: -Spacing.S },
  pressed: { opacity: 0.7 },
  label: { textTransform: 'capitalize' },
});
