import { StyleSheet, View } from 'react-native';
import { pluralize } from '@/domain/text';
import { AccountAvi } from '@/ui/foundation/media/AccountAvi';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius } from '@/ui/foundation/tokens/measures';
import { DetailUnderFlyer } from './DetailUnderFlyer';

type Accounts = readonly { name: string; avi?: string | null }[];

interface Props {
  /** The people whom the viewer follows, of those who go. */
  followedAccountsAttending?: Accounts;
  onPressFollowedAccountsAttending?: () => void;
}

const SHOWN_FACES = 3;
const FACE = 22;
const OVERLAP = 8;

/** Tells on a flyer which friends are going. */
export function ExploreEventCardFollowing({ followedAccountsAttending = [], onPressFollowedAccountsAttending }: Props) {
  if (!followedAccountsAttending.length) return null;
  return (
    <ExploreEventCardFollowedContactsAttending
      followedAccountsAttending={followedAccountsAttending}
      onPress={onPressFollowedAccountsAttending}
    />
  );
}

type PillProps = { followedAccountsAttending: Accounts; onPress?: () => void };

function ExploreEventCardFollowedContactsAttending({ followedAccountsAttending, onPress }: PillProps) {
  const count = followedAccountsAttending.length;
  const faces = followedAccountsAttending.slice(0, SHOWN_FACES);

  return (
    <DetailUnderFlyer onPress={onPress}>
      <View style={styles.faces}>
        {faces.map(({ name, avi }, index) => (
          <View key={`${name} ${avi}`} style={[styles.face, { zIndex: count - index }]}>
            <AccountAvi aviUri={avi} dimensions={FACE} />
          </View>
        ))}
      </View>
      {count === 1 ? `${faces[0].name} is going` : `${count}+ ${pluralize('friend', count)} going`}
    </DetailUnderFlyer>
  );
}

const styles = StyleSheet.create({
  faces: { flexDirection: 'row', paddingRight: OVERLAP },
  face: { marginRight: -OVERLAP, borderRadius: BorderRadius.MAX, borderWidth: 2, borderColor: Colors.black },
});
