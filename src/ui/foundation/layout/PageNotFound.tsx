import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LegacyButton } from '../press/LegacyButton';
import { Header } from '../text/Header';
import { Paragraph } from '../text/Paragraph';
import { GlobalColors } from '../tokens/colors';

type PageNotFoundProps = {
  headerText: string;
  paragraphText: string;
  buttonText: string;
  onButtonPress: () => void;
  /** 16 by 16. */
  buttonIcon?: ReactNode;
};

/** Fills the screen of something that does not exist. */
export const PageNotFound = ({
  headerText,
  paragraphText,
  buttonText,
  onButtonPress,
  buttonIcon,
}: PageNotFoundProps) => (
  <View style={styles.page}>
    <Header variants={['h2', 'center']}>{headerText}</Header>
    <Paragraph variants={['center', 'large']}>{paragraphText}</Paragraph>
    <LegacyButton variant="gold" onPress={onButtonPress} pressableStyle={styles.button}>
      <View style={styles.label}>
        {buttonIcon && <View style={styles.counterweight} />}
        <Paragraph variants={['center', 'bold', 'black', 'large']}>{buttonText}</Paragraph>
        {buttonIcon}
      </View>
    </LegacyButton>
  </View>
);

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 16,
    backgroundColor: GlobalColors.background,
  },
  button: { width: '90%' },
  label: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  // An empty box as wide as the icon keeps the label in the middle.
  counterweight: { width: 16, height: 16 },
});
