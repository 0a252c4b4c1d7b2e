import { useState } from 'react';
import { Keyboard, type StyleProp, type ViewStyle } from 'react-native';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { ImagePickerModal, type ImagePickerModalProps } from './ImagePickerModal';

interface Props extends Omit<ImagePickerModalProps, 'isOpen' | 'onClose' | 'stackBehavior'> {
  scaleTo?: number;
  wrapperStyles?: StyleProp<ViewStyle>;
  disabled?: boolean;
  /** What the button does, for screen readers. */
  'aria-label'?: string;
}

/** Opens the image picker at a press on its children. */
export function OpenImagePickerModal({
  children,
  scaleTo = 1,
  wrapperStyles,
  disabled,
  header = 'Upload Image',
  'aria-label': label = header,
  ...picker
}: Props) {
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    setOpen(true);
    Keyboard.dismiss();
  };
  return (
    <>
      <PressableScaled aria-label={label} style={wrapperStyles} scaleTo={scaleTo} disabled={disabled} onPress={open}>
        {children}
      </PressableScaled>
      {isOpen && (
        <ImagePickerModal {...picker} isOpen header={header} onClose={() => setOpen(false)} stackBehavior="push" />
      )}
    </>
  );
}
