import { StyleSheet, View } from 'react-native';
import { copyWithToast } from '@/shell/sharing/share';
import { DevClientWrapper } from '@/ui/controls/context-menu/DevClientWrapper';
import { shareOrCopy } from '@/ui/controls/links/shareOrCopy';
import { NoToastHere } from '@/ui/foundation/overlays/NoToastHere';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { ShareActionButton } from './ShareActionButton';
import { SocialMediaShareActions } from './SocialMediaShareActions';

export interface ShareModalActionsProps {
  image?: string;
  link: string;
  /** Stands before the link in a message. */
  smsPrefixMessage?: string;
  /** Told when the system's share sheet has shared something, with the place that it went to. */
  onShare?: (shared: { shareType?: string | null }) => void;
}

export function ShareModalActions({ image, link, smsPrefixMessage, onShare }: ShareModalActionsProps) {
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
    <View style={styles.row}>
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
  row: {
    width: '90%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    gap: Spacing.M,
  },
});
