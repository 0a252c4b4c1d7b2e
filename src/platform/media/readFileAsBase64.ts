import type { DocumentPickerAsset } from 'expo-document-picker';
import { File } from 'expo-file-system';

/** The content of a file that the user picked. */
export const readFileAsBase64 = ({ uri }: DocumentPickerAsset) => new File(uri).base64();
