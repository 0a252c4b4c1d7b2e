import { useNavigation } from 'expo-router';
import { CircleDollarSign } from 'lucide-react-native';
import { useEffect, useState } from 'react';
import { useDynamicConfig } from '@/services/flags/useDynamicConfig';
import { TransparentModal } from '@/ui/foundation/overlays/TransparentModal';
import type { GroupFinancials } from '../page/financeRecords';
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

const WAIT_MS = 1000;

/** Prompts an organization that has sold nothing, and again whenever its record changes. */
export function useGettingStartedPrompt(isAskedFor: boolean, financials?: GroupFinancials) {
  const navigation = useNavigation();
  const [shouldShow, setShouldShow] = useState(false);

  useEffect(() => {
    if (!isAskedFor || !financials || financials.gmv) return;
    const timer = setTimeout(() => setShouldShow(navigation.isFocused()), WAIT_MS);
    return () => clearTimeout(timer);
  }, [isAskedFor, financials, navigation]);

  return { shouldShow, onClose: () => setShouldShow(false) };
}
