import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import { UserRound } from 'lucide-react-native';
import { createContext, type PropsWithChildren, useContext, useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { FrostedSheet } from '@/features/contacts/FrostedSheet';
import type { SocialProfile } from '@/features/follows/SocialProfile';
import { SocialProfileList } from '@/features/follows/SocialProfileList';
import { useSession } from '@/services/session/SessionContext';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { ListEmptyPlaceholderCustom } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { useGetSuggestedGroups } from './socialLists';

const OpenContext = createContext(() => {});

/** Lets one page of a pager open the sheet, which covers them all. */
export function SuggestedGroupsProvider({ children }: PropsWithChildren) {
  const [isOpen, setOpen] = useState(false);
  const { trackEvent } = useMixpanel();
  const openSuggestedOrgsModal = () => {
    Keyboard.dismiss();
    setOpen(true);
    void trackEvent({ eventName: 'Mobile- Find Groups - Following Page' });
  };
  return (
    <OpenContext value={openSuggestedOrgsModal}>
      {children}
      {isOpen && <SuggestedGroupsModalWrapper isOpen onClose={() => setOpen(false)} />}
    </OpenContext>
  );
}

export const useOpenSuggestedGroups = () => useContext(OpenContext);

type Props = { isOpen: boolean; onClose: () => void };

/** Opens once the suggestions are there. When they fail it closes, so that it can be asked for again. */
function SuggestedGroupsModalWrapper({ isOpen, onClose }: Props) {
  const { isAccountSession } = useSession();
  const { data, error, isFetching } = useGetSuggestedGroups({ enabled: isAccountSession && isOpen });
  const { showFailure } = useToast();

  const hasFailed = !!error && !data && !isFetching;
  const giveUp = useEffectEvent(() => {
    showFailure(error, 'Error getting organizations');
    onClose();
  });
  useEffect(() => {
    if (hasFailed) giveUp();
  }, [hasFailed]);

  if (!data) return null;
  return (
    <FrostedSheet isOpen={isOpen} onClose={onClose} height="85%">
      <SuggestedGroupsBody groups={data.asSocialProfiles} />
    </FrostedSheet>
  );
}

function SuggestedGroupsBody({ groups }: { groups: SocialProfile[] }) {
  const renderScrollComponent = useBottomSheetScrollableCreator();
  if (!groups.length) {
    return (
      <ListEmptyPlaceholderCustom
        visual={<UserRound size={50} color={Colors.grey} />}
        title="None Found"
        subtitle="We couldn't find any organizations to suggest for you. Try discovering some on the Explore feed."
      />
    );
  }
  return (
    <SocialProfileList.Group
      profiles={groups}
      renderScrollComponent={renderScrollComponent}
      ListHeaderComponent={
        <View style={styles.heading}>
          <Header role="heading" variants={['h3', 'center']}>
            Follow Organizers
          </Header>
          <Paragraph variants={['semibold', 'grey', 'center']}>Here are some organizers you'll love.</Paragraph>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ heading: { gap: Spacing.S, paddingBottom: Spacing.XXL } });
