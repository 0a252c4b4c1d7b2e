import { View } from 'react-native';
import { LegacyChip } from '@/ui/foundation/press/LegacyChip';
import { useEventPageContext } from './EventPageContext';

interface Props {
  isExpanded: boolean;
  onToggle: (isExpanded: boolean) => void;
}

/** The chip under a block that is shown shortened. */
export function ShowMoreSection({ isExpanded, onToggle }: Props) {
  const { palette } = useEventPageContext();
  return (
    <View style={{ flexDirection: 'row' }}>
      <LegacyChip
        title={isExpanded ? 'Show Less' : 'Show More'}
        textColor={palette.textPrimary}
        onPress={() => onToggle(!isExpanded)}
      />
    </View>
  );
}
