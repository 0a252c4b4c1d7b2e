import type { DocumentPickerAsset } from 'expo-document-picker';

export function readFileAsBase64({ file }: DocumentPickerAsset) {
  return new Promise<string>((resolve, reject) => {
    if (!file) throw new Error('The browser handed over no file');
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).split(',')[1] ?? '');
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}
