import { StyleSheet, View } from 'react-native';
import { OpenImagePickerModal } from '@/ui/controls/image-picker/OpenImagePickerModal';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

export function LogoPicker({ logo, onPick }: { logo: string; onPick: (uri: string) => void }) {
  const invitation = logo ? 'Choose a different image' : 'Choose image';
  return (
    <View style={styles.block}>
      {logo ? (
        <VexoImage source={{ uri: logo }} alt="Your logo" style={styles.logo} />
      ) : (
        <Paragraph variants="large">Add your logo</Paragraph>
      )}
      <OpenImagePickerModal
        header="Upload a logo"
        aria-label={invitation}
        wrapperStyles={styles.link}
        onImageSelected={({ uri }) => onPick(uri)}
      >
        <Paragraph variants={['small', 'underline']}>{invitation}</Paragraph>
      </OpenImagePickerModal>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'flex-start', marginTop: Spacing.M },
  logo: { width: 150, height: 150, borderRadius: 10 },
  link: { minHeight: 44, justifyContent: 'center' },
});
