import { ExternalLink } from 'lucide-react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAbsoluteUrl } from '@/domain/links/webAddresses';
import { tryToOpen } from '@/platform/other-apps/tryToOpen';
import { parseDomain } from '@/shell/sharing/links';
import { openWebsite } from '@/shell/sharing/openLinks';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

const LONGEST_DOMAIN = 32;

/** The end of a domain tells whose site it is; anybody can put a known name before it. */
const endOf = (domain: string) => (domain.length > LONGEST_DOMAIN ? `…${domain.slice(1 - LONGEST_DOMAIN)}` : domain);

type Props = { isOpen: boolean; onClose: () => void; url?: string };

/** Says where a link leads before it leaves the app. */
export function ExternalLinkModal({ isOpen, onClose, url = '' }: Props) {
  const { bottom } = useSafeAreaInsets();
  const domain = isAbsoluteUrl(url) && parseDomain(url);
  return (
    <Modal
      isOpen={isOpen && !!url}
      onClose={onClose}
      header="Open External Link"
      enablePanDownToClose
      dismissOnTapOutside
    >
      <LegacyButton
        withHaptic
        pressableStyle={{ marginBottom: bottom + Spacing.XXL }}
        icon={<ExternalLink size={20} color={Colors.black} />}
        onPress={() => tryToOpen(openWebsite(url))}
      >
        {`Open ${domain ? `on ${endOf(domain)}` : 'external site'}`}
      </LegacyButton>
    </Modal>
  );
}
