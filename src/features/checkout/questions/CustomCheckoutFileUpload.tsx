import { useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { alert } from '@/platform/dialogs/alert';
import { OpenImagePickerModal } from '@/ui/controls/image-picker/OpenImagePickerModal';
import type { PickedFile } from '@/ui/controls/image-picker/usePickers';
import { CircleButton } from '@/ui/foundation/press/CircleButton';
import { Sizing, Spacing } from '@/ui/foundation/tokens/measures';
import type { AnswerForm, ChosenFile } from './answers';
import { EmptyUpload } from './EmptyUpload';
import type { QuestionProps } from './QuestionProps';
import { Upload } from './Upload';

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

const REMOVE_SIZE = 24;
/** How far the button stands out from the lower right corner of the file's icon. */
const OVERHANG = 10;

const styles = StyleSheet.create({
  box: { borderRadius: 10 },
  picker: { alignItems: 'center', justifyContent: 'center', padding: Spacing.L },
  remove: {
    position: 'absolute',
    top: Spacing.L + Sizing.XXL + OVERHANG - REMOVE_SIZE,
    left: '50%',
    marginLeft: Sizing.XXL / 2 + OVERHANG - REMOVE_SIZE,
  },
});
