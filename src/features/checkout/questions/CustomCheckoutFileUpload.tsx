import { CloudUpload, FileText, Image } from 'lucide-react-native';
import { useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { alert } from '@/platform/dialogs/alert';
import { OpenImagePickerModal } from '@/ui/controls/image-picker/OpenImagePickerModal';
import type { PickedFile } from '@/ui/controls/image-picker/usePickers';
import { CircleButton } from '@/ui/foundation/press/CircleButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Sizing, Spacing } from '@/ui/foundation/tokens/measures';
import type { AnswerForm, ChosenFile, QuestionProps } from './answers';

/** Holds one picture or document, which is sent only when the buyer goes on. */
export function CustomCheckoutFileUpload({ response, control, palette }: QuestionProps) {
  const { fieldId, prompt, required } = response;
  const { field } = useController({
    name: fieldId,
    control,
    rules: { required: required && `${prompt} is required` },
  });
  const file = shownFile(field.value);

  const askToRemove = () =>
    alert('Are you sure you want to remove this file?', undefined, [
      { text: 'Cancel', isPreferred: true },
      { text: 'Yes', style: 'destructive', onPress: () => field.onChange('') },
    ]);

  return (
    <View style={[styles.box, { backgroundColor: palette.inputBackground }]}>
      <OpenImagePickerModal
        header="Upload File"
        aria-label={file ? `${prompt}: ${file.name}` : `${prompt}: upload a file`}
        allowFileUpload
        allowsEditing={false}
        wrapperStyles={styles.picker}
        onFileSelected={(picked) => field.onChange(toChosenFile(picked))}
      >
        {file ? (
          <Upload fileName={file.name} isImage={file.isImage} textColor={palette.textPrimary} />
        ) : (
          <EmptyUpload />
        )}
      </OpenImagePickerModal>
      {file && (
        <View style={styles.remove}>
          <CircleButton type="x" size={REMOVE_SIZE} aria-label="Remove the file" onPress={askToRemove} />
        </View>
      )}
    </View>
  );
}

const toChosenFile = ({ base64File, fileName, mimeType, isImage }: PickedFile): ChosenFile => ({
  name: fileName,
  dataUrl: `data:${mimeType ?? 'application/octet-stream'};base64,${base64File}`,
  isImage,
});

function shownFile(value: AnswerForm[string]) {
  if (!value) return undefined;
  if (typeof value === 'string') return { name: value.slice(value.lastIndexOf('/') + 1), isImage: false };
  return value as ChosenFile;
}

interface UploadProps {
  fileName?: string;
  isImage: boolean;
  /** The colour of the file's name: grey can't be read on the colour of a flyer. */
  textColor: string;
}

const SHOWN_LENGTH = 16;

/** The end of a long name tells more than its beginning: it has the number and the type. */
const shorten = (name: string) => (name.length > SHOWN_LENGTH ? `...${name.slice(-SHOWN_LENGTH)}` : name);

function Upload({ fileName, isImage, textColor }: UploadProps) {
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

const EmptyUpload = () => (
  <View style={styles.empty}>
    <CloudUpload size={Sizing.XXL} color={Colors.grey} />
  </View>
);

const REMOVE_SIZE = 24;
/** How far the button stands out from the lower right corner of the file's icon. */
const OVERHANG = 10;

const styles = StyleSheet.create({
  box: { borderRadius: 10 },
  picker: { alignItems: 'center', justifyContent: 'center', padding: Spacing.L },
  file: { alignItems: 'center', gap: Spacing.L },
  empty: {
    padding: Spacing.L,
    borderWidth: 3,
    borderStyle: 'dashed',
    borderColor: Colors.grey,
    borderRadius: Sizing.S,
  },
  remove: {
    position: 'absolute',
    top: Spacing.L + Sizing.XXL + OVERHANG - REMOVE_SIZE,
    left: '50%',
    marginLeft: Sizing.XXL / 2 + OVERHANG - REMOVE_SIZE,
  },
});
