import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { copyWithToast } from '@/shell/sharing/share';
import { DevClientWrapper } from '@/ui/controls/context-menu/DevClientWrapper';
import { shareOrCopy } from '@/ui/controls/links/shareOrCopy';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Modal, type ModalOptions } from '@/ui/foundation/overlays/Modal';
import { NoToastHere } from '@/ui/foundation/overlays/NoToastHere';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Header } from '@/ui/foundation/text/Header';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { Shadows } from '@/ui/foundation/tokens/shadows';
import { ShareActionButton, SocialMediaShareActions } from './SocialMediaShareActions';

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

interface ShareModalActionsProps {
  image?: string;
  link: string;
  /** Stands before the link in a message. */
  smsPrefixMessage?: string;
  /** Told when the system's share sheet has shared something, with the place that it went to. */
  onShare?: (shared: { shareType?: string | null }) => void;
}

function ShareModalActions({ image, link, smsPrefixMessage, onShare }: ShareModalActionsProps) {
  const { showToast } = useToast();
  const copyLink = () => copyWithToast(link, showToast, 'Link Copied to Clipboard');

  async function shareLink() {
    try {
      const message = smsPrefixMessage ? `${smsPrefixMessage} ${link}` : link;
      const { action, activityType } = await shareOrCopy({ message, url: link }, showToast);
      if (action === 'sharedAction') onShare?.({ shareType: activityType });
    } catch {} // the sheet stays open for another try
  }

  return (
    <View style={styles.actions}>
      <ShareActionButton
        type="link"
        aria-label="Copy link"
        backgroundColor={GlobalColors.background}
        eventName="Mobile-  Copy Link Clicked-  Flex Share Modal"
        onPress={copyLink}
      />
      {image && <DevClientWrapper SandboxComponent={null} VEXOComponent={<SocialMediaShareActions image={image} />} />}
      <ShareActionButton
        type="share"
        aria-label="More"
        backgroundColor={GlobalColors.background}
        eventName="Mobile-  Share More Clicked-  Flex Share Modal"
        onPress={shareLink}
      />
      <NoToastHere />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Spacing.XL },
  preview: { height: 200, maxWidth: 200, borderRadius: BorderRadius.S, ...Shadows.dark },
  picture: { flex: 1, borderRadius: BorderRadius.S },
  texts: { gap: Spacing.XS },
  actions: {
    width: '90%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    gap: Spacing.M,
  },
});
