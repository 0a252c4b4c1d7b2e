import { StyleSheet, View } from 'react-native';
import { DEFAULT_ACCOUNT_AVI } from '@/domain/media/defaultPictures';
import { SearchResultElement } from '@/features/search/SearchResultElement';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { CheckCircle } from './CheckCircle';
import type { TransferRecipient } from './useRecipient';

interface Props {
  item: TransferRecipient;
  isSelected: boolean;
  onSelectRecipient: (recipient?: TransferRecipient) => void;
}

/** The account that has the number, or the invitation to it. A second press takes the choice back. */
export function RecipientResult({ item, isSelected, onSelectRecipient }: Props) {
  const { title, subtitles, ...imageProps } = item.needsInvite
    ? { title: `Invite ${item.phoneNumber}`, subtitles: [], image: DEFAULT_ACCOUNT_AVI, isVerified: false }
    : { title: item.name, subtitles: [{ text: item.url }], image: item.avi, isVerified: item.isVerified };
  return (
    <PressableScaled
      role="checkbox"
      aria-checked={isSelected}
      aria-label={title}
      onPress={() => onSelectRecipient(isSelected ? undefined : item)}
    >
      <View style={styles.row}>
        <View style={styles.person}>
          <SearchResultElement imageProps={imageProps} textProps={{ title, subtitles }} />
        </View>
        <CheckCircle isChecked={isSelected} markColor={Colors.backgroundDark} />
      </View>
    </PressableScaled>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    padding: Spacing.XS,
    paddingRight: Spacing.XL,
    borderRadius: BorderRadius.M,
    backgroundColor: Colors.backgroundDark,
  },
  person: { flex: 1 },
});
