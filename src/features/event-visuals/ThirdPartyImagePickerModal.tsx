import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import type { ImagePickerAsset, ImagePickerOptions } from 'expo-image-picker';
import { LinearGradient } from 'expo-linear-gradient';
import { Image } from 'lucide-react-native';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePickers } from '@/ui/controls/image-picker/usePickers';
import { SearchBar } from '@/ui/foundation/forms/SearchBar';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { VexoList } from '@/ui/foundation/lists/VexoList';
import { Modal, type ModalOptions } from '@/ui/foundation/overlays/Modal';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { RenderImage, type StockPicture } from './stock-pictures/RenderImage';
import { API_TO_ASSET_TYPE, STOCK_API, useStockPictures } from './stock-pictures/useStockPictures';

/** A stock picture has an `image`, one of this device a `uri`. */
export type PickedPicture = StockPicture | ImagePickerAsset;

interface Props extends Omit<ModalOptions, 'children' | 'snapPoints'> {
  /** Only a picture of this device closes the sheet by itself. */
  onImageSelected: (picture: PickedPicture) => void;
  mediaTypes?: ImagePickerOptions['mediaTypes'];
  initialSearch?: string;
  quality?: number;
}

/** Offers stock pictures, and those of this device. */
export function ThirdPartyImagePickerModal({
  onImageSelected,
  initialSearch = '',
  mediaTypes = 'images',
  quality = 0.7,
  ...modal
}: Props) {
  return (
    <Modal dismissOnTapOutside {...modal} snapPoints={['90%']} handleStyle={styles.handle}>
      <PictureChoice {...{ onImageSelected, initialSearch, mediaTypes, quality }} onDone={modal.onClose} />
    </Modal>
  );
}

type ChoiceProps = Required<Pick<Props, 'onImageSelected' | 'initialSearch' | 'mediaTypes' | 'quality'>> & {
  onDone: () => void;
};

function PictureChoice({ onImageSelected, initialSearch, mediaTypes, quality, onDone }: ChoiceProps) {
  const { height } = useDimensions();
  const { bottom } = useSafeAreaInsets();
  const { control } = useForm({ defaultValues: { search: initialSearch } });
  const { query, pictures, isPending, failure } = useStockPictures(control);
  const renderScrollComponent = useBottomSheetScrollableCreator();
  const { openLibrary } = usePickers({
    options: { mediaTypes, quality },
    allowFileUpload: false,
    asksForLibrary: false,
    onImageSelected,
    onDone,
  });

  return (
    <View style={[styles.choice, { height }]}>
      <SearchBar
        control={control}
        name="search"
        aria-label="Search pictures"
        placeholder={`Find ${API_TO_ASSET_TYPE[STOCK_API]}`}
      />
      <VexoList
        keyboardShouldPersistTaps="handled"
        renderScrollComponent={renderScrollComponent}
        tabBarAwareFooter={false}
        numColumns={2}
        gap={0}
        data={pictures}
        search={query}
        keyExtractor={({ image }) => image}
        renderItem={({ item }) => (
          <PressableScaled aria-label={`Picture by ${item.photographer}`} onPress={() => onImageSelected(item)}>
            <RenderImage image={item} />
          </PressableScaled>
        )}
        loading={isPending}
        failure={failure}
        EmptyComponent={<Paragraph variants={['medium', 'grey', 'center', 'margin']}>No images found</Paragraph>}
        SkeletonComponent={<RenderImage.Skeleton />}
        numSkeleton={2}
        ListFooterComponent={<View style={{ height: FOOTER }} />}
      />
      <View style={[styles.footer, { bottom }]}>
        <LinearGradient colors={['transparent', Colors.black]} style={styles.fade} />
        <LegacyButton icon={<Image size={17} color={Colors.black} />} onPress={openLibrary}>
          Upload an image
        </LegacyButton>
      </View>
    </View>
  );
}

const FOOTER = 100;

const styles = StyleSheet.create({
  handle: { padding: Spacing.S },
  // The content shrinks to the height that the sheet leaves.
  choice: { flexShrink: 1, gap: Spacing.M },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: FOOTER,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  // The fade takes no touches, so that the pictures around the button can be pressed.
  fade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
