import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Modal, type ModalOptions } from '@/ui/foundation/overlays/Modal';
import { Header } from '@/ui/foundation/text/Header';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { Shadows } from '@/ui/foundation/tokens/shadows';
import { ShareModalActions, type ShareModalActionsProps } from './ShareModalActions';

type Props = ModalOptions &
  ShareModalActionsProps & {
    title: string;
    subtitle?: string;
    /** Width over height of the preview. */
    imageAspectRatio?: number;
  };

/** Offers a link, and perhaps a picture, to friends. */
export function ShareModal({
  title,
  subtitle,
  image,
  imageAspectRatio = 1,
  link,
  smsPrefixMessage,
  onShare,
  ...modal
}: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Modal enablePanDownToClose {...modal}>
      <View style={[styles.content, { paddingBottom: Math.max(bottom, Spacing['4XL']) }]}>
        {image && (
          <View style={[styles.preview, { aspectRatio: imageAspectRatio }]}>
            <VexoImage source={{ uri: image }} contentFit="contain" style={styles.picture} />
          </View>
        )}
        <View style={styles.texts}>
          <Header variants={['h4', 'center']} numberOfLines={2}>
            {title}
          </Header>
          {subtitle ? (
            <Header variants={['h6', 'grey', 'center']} numberOfLines={2}>
              {subtitle}
            </Header>
          ) : null}
        </View>
        <ShareModalActions image={image} link={link} smsPrefixMessage={smsPrefixMessage} onShare={onShare} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Spacing.XL },
  preview: { height: 200, maxWidth: 200, borderRadius: BorderRadius.S, ...Shadows.dark },
  picture: { flex: 1, borderRadius: BorderRadius.S },
  texts: { gap: Spacing.XS },
});
