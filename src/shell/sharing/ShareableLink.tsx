import { Copy, Share } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import type { MixpanelEvent } from '@/services/telemetry/useMixpanel';
import { HeaderSkeleton } from '@/ui/foundation/media/skeletons';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { cutAtStart } from '@/ui/foundation/text/cutAtStart';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';
import { normalize } from '@/ui/foundation/tokens/normalize';
import { IconInCircle } from './IconInCircle';
import { copyWithToast, shareWithToast } from './share';

type Props = {
  link: string;
  isLoading?: boolean;
  isCopyable?: boolean;
  isShareable?: boolean;
  copyMixpanelParams?: MixpanelEvent;
  shareMixpanelParams?: MixpanelEvent;
};

/** A link in a pill, with buttons to copy and to share it. */
export function ShareableLink({
  link,
  isLoading = false,
  isCopyable = true,
  isShareable = true,
  copyMixpanelParams,
  shareMixpanelParams,
}: Props) {
  const { showToast } = useToast();
  return (
    <View style={styles.pill}>
      <View style={styles.link}>
        {isLoading ? <HeaderSkeleton variant="h5" /> : <Paragraph variants={['small']} {...cutAtStart(link)} />}
      </View>
      <View style={styles.buttons}>
        {isCopyable && (
          <IconInCircle
            accessibilityLabel="Copy link"
            disabled={isLoading}
            mixpanelParams={copyMixpanelParams}
            onPress={() => copyWithToast(link, showToast)}
          >
            <Copy size={16} color={Colors.white} />
          </IconInCircle>
        )}
        {isShareable && (
          <IconInCircle
            accessibilityLabel="Share link"
            disabled={isLoading}
            mixpanelParams={shareMixpanelParams}
            onPress={() => shareWithToast(link, showToast)}
          >
            <Share size={16} color={Colors.white} />
          </IconInCircle>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    gap: normalize(10),
    paddingVertical: normalize(8),
    paddingHorizontal: normalize(16),
    borderWidth: 1,
    borderRadius: 100,
    borderColor: Colors.borderDark,
    backgroundColor: GlobalColors.item,
  },
  link: { flex: 1, justifyContent: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: normalize(10) },
});
