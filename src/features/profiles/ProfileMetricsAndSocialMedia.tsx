import { StyleSheet, View } from 'react-native';
import { tryToOpen } from '@/platform/other-apps/tryToOpen';
import { openInstagram, openTwitter, openWebsite } from '@/shell/sharing/openLinks';
import { CircleButton } from '@/ui/foundation/press/CircleButton';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing, TOUCH_SIZE } from '@/ui/foundation/tokens/measures';
import { type ProfileMetric, ProfileMetrics } from './ProfileMetrics';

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
});
