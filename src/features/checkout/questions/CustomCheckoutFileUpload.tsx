import { useController } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { alert } from '@/platform/alert';
import { OpenImagePickerModal } from '@/ui/controls/image-picker/OpenImagePickerModal';
import type { PickedFile } from '@/ui/controls/image-picker/usePickers';
import { Spacing } from '@/ui/foundation/tokens/measures';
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
    <OpenImagePickerModal
      header="Upload File"
      aria-label={file ? `${prompt}: ${file.name}` : `${prompt}: upload a file`}
      allowFileUpload
      allowsEditing={false}
      snapPoints={['33%']}
      wrapperStyles={[styles.box, { backgroundColor: palette.inputBackground }]}
      onFileSelected={(picked) => field.onChange(toChosenFile(picked))}
    >
      {file ? <Upload fileName={file.name} isImage={file.isImage} onPressRemove={askToRemove} /> : <EmptyUpload />}
    </OpenImagePickerModal>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', padding: Spacing.L, borderRadius: 10 },
});
