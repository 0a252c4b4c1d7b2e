import { CircleDollarSign } from 'lucide-react-native';
import { useDynamicConfig } from '@/services/flags/useDynamicConfig';
import { TransparentModal } from '@/ui/foundation/overlays/TransparentModal';
import { type GettingStartedConfig, VexoGettingStartedCTAModalBody } from './VexoGettingStartedCTAModalBody';

type Props = { shouldShow: boolean; onClose: () => void; Icon?: GettingStartedConfig['Icon'] };

/** Invites a new organizer to one of a series of sessions, while the operators offer them. */
export function VexoGettingStartedCTAModal({ shouldShow, onClose, Icon = CircleDollarSign }: Props) {
  const remote = useDynamicConfig({ dynamicConfigKey: 'getting_started_cta_modal' });
  const config = {
    Icon,
    title: remote?.get('title', '') || 'Sell Your First Ticket!',
    description:
      remote?.get('description', '') ||
      'Join our 30-min live webinar to get tips, tools, and support on launching a successful event.',
    mseUrl: remote?.get('mseUrl', '') ?? '',
  };
  const isOffered = remote?.get<unknown>('show', false) === true && !!config.mseUrl;

  return (
    <TransparentModal
      isOpen={shouldShow && isOffered}
      onClose={onClose}
      snapPoints={['100%']}
      stackBehavior="push"
      // The sheet's own panning would take the swipes that scroll the sessions.
      enableContentPanningGesture={false}
    >
      <VexoGettingStartedCTAModalBody config={config} onClose={onClose} />
    </TransparentModal>
  );
}
