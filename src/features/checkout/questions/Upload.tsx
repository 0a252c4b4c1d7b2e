import { FileText, Image } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Sizing, Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  fileName?: string;
  isImage: boolean;
  /** The colour of the file's name: grey can't be read on the colour of a flyer. */
  textColor: string;
}

const SHOWN_LENGTH = 16;

/** The end of a long name tells more than its beginning: it has the number and the type. */
const shorten = (name: string) => (name.length > SHOWN_LENGTH ? `...${name.slice(-SHOWN_LENGTH)}` : name);

export function Upload({ fileName, isImage, textColor }: Props) {
  const Glyph = isImage ? Image : FileText;
  return (
    <View style={styles.file}>
      <Glyph size={Sizing.XXL} color={Colors.grey} />
      <Paragraph variants={['small', 'underline']} numberOfLines={1} style={{ color: textColor }}>
        {fileName ? shorten(fileName) : 'file'}
      </Paragraph>
    </View>
  );
}

const styles = StyleSheet.create({
  file: { alignItems: 'center', gap: Spacing.L },
});
