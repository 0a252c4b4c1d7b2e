import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GroupLink } from '@/domain/groups/customLinks';
import { parseDomain } from '@/shell/sharing/links';
import { useClickOutside } from '@/ui/controls/click-outside/useClickOutside';
import { IconButton } from '@/ui/controls/small-buttons/IconButton';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

/** A double tap on the cross must not reach the button that takes its place. */
const DELETE_WAKES_IN_MS = 300;

interface Props {
  link: GroupLink;
  onPressEdit: () => void;
  onPressDelete: () => void;
  onPressCopy: (url: string) => void;
}

export function CustomLink({ link: { title, url }, onPressEdit, onPressDelete, onPressCopy }: Props) {
  const [isConfirming, setConfirming] = useState(false);
  const buttons = useClickOutside(() => setConfirming(false));
  const domain = parseDomain(url);

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Paragraph variants="medium" numberOfLines={1}>
          {title}
        </Paragraph>
        {domain && (
          <Paragraph variants={['small', 'whiteWithOpacity']} numberOfLines={1}>
            {domain}
          </Paragraph>
        )}
      </View>
      <View ref={buttons} collapsable={false} style={styles.buttons}>
        {isConfirming ? (
          <DeleteButton title={title} onPress={onPressDelete} />
        ) : (
          <>
            <IconButton variant="link" aria-label={`Copy ${title}`} onPress={() => onPressCopy(url)} />
            <IconButton variant="edit" aria-label={`Edit ${title}`} onPress={onPressEdit} />
            <IconButton variant="x-circle" aria-label={`Remove ${title}`} onPress={() => setConfirming(true)} />
          </>
        )}
      </View>
    </View>
  );
}

function DeleteButton({ title, onPress }: { title: string; onPress: () => void }) {
  const [isAwake, setAwake] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setAwake(true), DELETE_WAKES_IN_MS);
    return () => clearTimeout(timer);
  }, []);

  const press = () => {
    setAwake(false); // the row stays a moment longer
    onPress();
  };
  return (
    <PressableScaled aria-label={`Delete ${title}`} disabled={!isAwake} onPress={press} style={styles.pill}>
      <Paragraph variants={['small', 'semibold', 'center']}>Delete</Paragraph>
    </PressableScaled>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, gap: Spacing.XS },
  // Three touch areas of 44 points, of which the last reaches into the page's margin.
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: 132,
    height: 44,
    paddingHorizontal: 12,
    marginRight: -12,
  },
  pill: { flex: 1, height: 32, justifyContent: 'center', borderRadius: BorderRadius.MAX, backgroundColor: Colors.red },
});
