import { useState } from 'react';
import { PixelRatio, StyleSheet } from 'react-native';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { TransparentModal } from '@/ui/foundation/overlays/TransparentModal';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';
import { BorderRadius } from '@/ui/foundation/tokens/measures';

const SIZE = 40;

export function ProfilePicture({ image }: { image: string }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Pressable role="button" aria-label="View profile picture" onPress={() => setOpen(true)}>
        <VexoImage
          source={{ uri: image }}
          transformOptions={{ width: PixelRatio.getPixelSizeForLayoutSize(SIZE) }}
          contentFit="cover"
          style={styles.picture}
        />
      </Pressable>
      {isOpen && <ImagePopoverModal image={image} isOpen onClose={() => setOpen(false)} />}
    </>
  );
}

const NoHandle = () => null;

const ImagePopoverModal = ({ image, ...modal }: { image: string; isOpen: boolean; onClose: () => void }) => (
  <TransparentModal {...modal} snapPoints={['100%']} handleComponent={NoHandle} noPadding>
    <VexoImage
      source={{ uri: image }}
      transformOptions={{ width: 1200 }}
      accessibilityLabel="Profile picture"
      contentFit="cover"
      style={styles.enlarged}
    />
  </TransparentModal>
);

const styles = StyleSheet.create({
  picture: {
    width: SIZE,
    height: SIZE,
    borderRadius: BorderRadius.L,
    borderWidth: 0.5,
    borderColor: Colors.white,
    backgroundColor: GlobalColors.background,
  },
  // A browser would drag the picture in place of the sheet.
  enlarged: { flex: 1, pointerEvents: 'none' },
});
