import { StyleSheet } from 'react-native';
import { TemporarySmallButton } from '@/ui/foundation/press/TemporarySmallButton';
import { Colors } from '@/ui/foundation/tokens/colors';

const MIN_FOLLOW_ACTION_BUTTON_WIDTH = 100;

type Props = {
  /** Whose row it is, for screen readers. */
  name: string;
  onPress: () => void;
  isLoading: boolean;
};

export const FollowButton = ({ name, onPress, isLoading }: Props) => (
  <TemporarySmallButton
    variant="gold"
    aria-label={`Follow ${name}`}
    onPress={onPress}
    loading={isLoading}
    loadingText=""
    style={styles.button}
  >
    Follow
  </TemporarySmallButton>
);

export const UnfollowButton = ({ name, onPress, isLoading }: Props) => (
  <TemporarySmallButton
    aria-label={`Following ${name}`}
    onPress={onPress}
    loading={isLoading}
    loadingText=""
    style={[styles.button, styles.following]}
    textStyle={styles.followingLabel}
  >
    Following
  </TemporarySmallButton>
);

export const Private = () => (
  <TemporarySmallButton disabled style={styles.button}>
    Private
  </TemporarySmallButton>
);

const styles = StyleSheet.create({
  button: { minWidth: MIN_FOLLOW_ACTION_BUTTON_WIDTH, gap: 0 },
  following: { backgroundColor: Colors.systemGray7 },
  followingLabel: { color: Colors.white },
});
