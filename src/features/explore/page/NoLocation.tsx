import { MapPin, Settings } from 'lucide-react-native';
import { openLocationSettings } from '@/platform/device/location';
import { TabBarSpacingView } from '@/ui/foundation/layout/TabBarSpacingView';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { Colors } from '@/ui/foundation/tokens/colors';
import { IconSizing } from '@/ui/foundation/tokens/measures';
import { ExplorePageHeaderAwareView } from '../list/ExplorePageHeaderAwareView';

/** Stands in for the feeds while nobody knows where "Near Me" is. */
export const NoLocation = ({ isDenied }: { isDenied: boolean }) => (
  <ExplorePageHeaderAwareView style={{ justifyContent: 'center' }}>
    <ListEmptyPlaceholder
      visual={<MapPin size={IconSizing.MEGA} strokeWidth={1.25} color={Colors.grey} />}
      title={isDenied ? 'You do not have location permissions enabled.' : "We can't find your location."}
      subtitle="Either change your location filter or allow Vexo to use your location."
      ctaText="Open App Settings"
      ctaHandler={() => void openLocationSettings().catch(() => {})}
      buttonProps={{ variant: 'outline', icon: <Settings size={IconSizing.M} color={Colors.white} /> }}
    />
    <TabBarSpacingView />
  </ExplorePageHeaderAwareView>
);
