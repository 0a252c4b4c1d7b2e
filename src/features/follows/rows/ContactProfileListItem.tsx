import { UserRound } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { TemporarySmallButton } from '@/ui/foundation/press/TemporarySmallButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { rowPicture } from '../AccountImage';
import type { InvitableContact } from '../SocialProfile';
import { useInviteContact } from '../useInviteContact';
import { rowStyles } from './BaseSocialProfileListItem';

type Props = { profile: InvitableContact };

export function ContactProfileListItem({ profile }: Props) {
  const address = profile.contact.phone || profile.contact.email;
  return (
    <View style={rowStyles.row}>
      <View style={rowStyles.who}>
        <View style={styles.circle}>
          <UserRound size={20} color={Colors.grey} />
        </View>
        <View style={rowStyles.lines}>
          <Paragraph variants="large" numberOfLines={1}>
            {profile.name}
          </Paragraph>
          <Paragraph variants={['small', 'grey']} numberOfLines={1}>
            {address}
          </Paragraph>
        </View>
      </View>
      {/* Rows are reused: the key keeps one contact's spinner from the next. */}
      {!!address && <InviteButton key={address} profile={profile} />}
    </View>
  );
}

function InviteButton({ profile }: Props) {
  const { invite, isLoading } = useInviteContact();
  return (
    <TemporarySmallButton
      variant="white"
      aria-label={`Invite ${profile.name}`}
      loading={isLoading}
      mixpanelParams={{ eventName: 'Mobile- Invite Contact - Following Page' }}
      onPress={() => void invite(profile.contact)}
    >
      Invite
    </TemporarySmallButton>
  );
}

const styles = StyleSheet.create({
  circle: { ...rowPicture, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.systemGray7 },
});
