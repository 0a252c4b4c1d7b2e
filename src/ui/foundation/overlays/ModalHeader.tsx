import { StyleSheet, View } from 'react-native';
import { Pressable } from '../press/Pressable';
import { Paragraph } from '../text/Paragraph';
import { Spacing } from '../tokens/measures';
import { MODAL_HEADER_ACTION } from '../tokens/overlays';
import { NoToastHere } from './NoToastHere';

interface Action {
  text: string;
  disabled: boolean;
  onPress: () => void;
}

interface ModalHeaderProps {
  title: string;
  titleColor: string;
  cancel: Action;
  done: Action;
}

/** Cancel, title and Done. A button without a text can be pressed, but keys and screen readers skip it. */
export const ModalHeader = ({ title, titleColor, cancel, done }: ModalHeaderProps) => (
  <View style={styles.header}>
    <HeaderButton {...cancel} variants={['center', 'grey']} />
    <Paragraph
      variants="semibold"
      role="heading"
      aria-level={2}
      allowFontScaling={false}
      numberOfLines={2}
      style={[styles.title, { color: titleColor }]}
    >
      {title}
    </Paragraph>
    <HeaderButton {...done} variants={['center', 'semibold']} isLast />
    <NoToastHere />
  </View>
);

interface HeaderButtonProps extends Action {
  variants: ('center' | 'grey' | 'semibold')[];
  isLast?: boolean;
}

const HeaderButton = ({ text, disabled, onPress, variants, isLast = false }: HeaderButtonProps) => (
  <View style={[styles.side, isLast && styles.last]}>
    <Pressable
      role="button"
      aria-hidden={!text}
      tabIndex={text ? 0 : -1}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Paragraph variants={variants} allowFontScaling={false} style={[styles.action, disabled && styles.disabled]}>
        {text}
      </Paragraph>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  header: {
    height: 44,
    marginTop: Spacing.L,
    marginBottom: Spacing.M,
    paddingHorizontal: Spacing.XXL,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
  },
  title: { maxWidth: '55%', textAlign: 'center' },
  // Sides of equal width keep the title in the middle.
  side: { flexGrow: 1, flexBasis: 0, alignItems: 'flex-start' },
  last: { alignItems: 'flex-end' },
  button: { minWidth: 44, height: 44, justifyContent: 'center' },
  pressed: { opacity: 0.4 },
  action: { color: MODAL_HEADER_ACTION },
  disabled: { opacity: 0.2 },
});
