import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button } from '@/ui/foundation/press/Button';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { colors } from '@/ui/foundation/tokens/doorLook';
import { Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  backButtonText: string;
  backButtonDisabled: boolean;
  onBackButtonPressed: () => void;
  confirmButtonText: string;
  confirmButtonDisabled: boolean;
  confirmButtonLoading: boolean;
  onConfirmButtonPressed: () => void;
}

export function TapToPayCheckoutButtons({ backButtonDisabled, confirmButtonDisabled, ...buttons }: Props) {
  return (
    <View style={styles.row}>
      <View style={[styles.cell, styles.quiet]}>
        <Button
          shape="pill"
          disabled={backButtonDisabled}
          onPress={buttons.onBackButtonPressed}
          style={[styles.button, styles.back]}
        >
          <Paragraph variants={['small', backButtonDisabled ? 'grey' : 'greyLight']}>
            {buttons.backButtonText}
          </Paragraph>
        </Button>
      </View>
      <View style={styles.cell}>
        <Button
          shape="pill"
          disabled={confirmButtonDisabled}
          loading={buttons.confirmButtonLoading}
          renderLoader={false}
          onPress={buttons.onConfirmButtonPressed}
          style={[styles.button, confirmButtonDisabled ? styles.dark : styles.white]}
        >
          {buttons.confirmButtonLoading && (
            <ActivityIndicator color={confirmButtonDisabled ? Colors.white : Colors.black} />
          )}
          <Paragraph
            variants={confirmButtonDisabled ? ['small', 'bold'] : ['small', 'bold', 'black']}
            style={styles.label}
          >
            {buttons.confirmButtonText}
          </Paragraph>
        </Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: Spacing.XS },
  cell: { flex: 1, marginHorizontal: Spacing.M },
  quiet: { opacity: 0.5 },
  button: { minHeight: 45, paddingVertical: Spacing.XS },
  label: { flexShrink: 1, textAlign: 'center' },
  back: { backgroundColor: colors.quietButton },
  white: { backgroundColor: Colors.white },
  dark: { backgroundColor: Colors.backgroundMediumDark },
});
