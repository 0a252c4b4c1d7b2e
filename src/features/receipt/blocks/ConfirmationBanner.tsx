import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VexoMarquee } from '@/ui/controls/VexoMarquee';
import { Paragraph } from '@/ui/foundation/text/Paragraph';

const BLANKS = '\u00a0'.repeat(4); // a browser would draw several plain blanks as one
const COPIES = 50;

type Props = { title: string; textColor: string };

/** A line that runs across the top of the screen. */
export function ConfirmationBanner({ title, textColor }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View accessible role="heading" aria-label={title} style={[styles.banner, { top }]}>
      <VexoMarquee withGesture={false}>
        <Paragraph aria-hidden numberOfLines={1} variants={['xs', 'semibold']} style={{ color: textColor }}>
          {`${title}${BLANKS}`.repeat(COPIES)}
        </Paragraph>
      </VexoMarquee>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden', pointerEvents: 'none' },
});
