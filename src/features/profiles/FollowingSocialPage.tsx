import { useFocusEffect } from 'expo-router';
import { UserRoundPlus } from 'lucide-react-native';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useFollowingPageSearchParams } from '@/shell/navigation/params/people';
import { Page } from '@/shell/page/Page';
import { DEFAULT_ICON_SIZE } from '@/ui/controls/header/VexoPageHeader';
import { AnimatedTabSwitcher } from '@/ui/controls/tab-switcher/AnimatedTabSwitcher';
import { useAnimatedTabSwitcher } from '@/ui/controls/tab-switcher/useAnimatedTabSwitcher';
import { onTouchDown } from '@/ui/foundation/press/onTouchDown';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Colors } from '@/ui/foundation/tokens/colors';
import { AccountFollowingList, OrgsFollowingList } from './social/followingTabs';
import { SuggestedGroupsProvider } from './social/SuggestedGroupsProvider';
import { useContactsSheet } from './social/useContactsSheet';

const tabs = [
  { key: 'Accounts', header: 'Accounts', TabComponent: AccountFollowingList },
  { key: 'Organizations', header: 'Organizers', TabComponent: OrgsFollowingList },
];

export function FollowingSocialPage() {
  const { withContactsModalOpen, initialTab } = useFollowingPageSearchParams();
  const { trackFollowingScreenView } = useTrackRudderStackEvent();
  useFocusEffect(() => void trackFollowingScreenView());
  const switcher = useAnimatedTabSwitcher({ tabs, initialTab });
  const { contactsSheet, openContactsModal } = useContactsSheet({
    startsOpen: withContactsModalOpen,
    eventName: 'Mobile- Import Contacts - Following Page',
  });

  return (
    <Page
      headerTransparent
      useSafeArea={false}
      headerTitle={<AnimatedTabSwitcher.Header {...switcher} />}
      rightIcon={
        <Pressable role="button" aria-label="Import contacts" {...onTouchDown(openContactsModal)}>
          <UserRoundPlus size={DEFAULT_ICON_SIZE} color={Colors.white} />
        </Pressable>
      }
    >
      <SuggestedGroupsProvider>
        <AnimatedTabSwitcher {...switcher} />
      </SuggestedGroupsProvider>
      {contactsSheet}
    </Page>
  );
}
