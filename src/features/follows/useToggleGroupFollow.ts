import { useState } from 'react';
import { useAuthAnywhereModal } from '@/features/sign-in/useAuthAnywhereModal';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';
import { useFollowGroup, useUnfollowGroup } from './useFollowGroup';
import { withUnfollowAlert } from './withUnfollowAlert';

interface Options {
  groupId: string;
  /** What the server last said. */
  isFollowing: boolean;
  trackAndToastParams: { entityName: string; eventName: string };
  onFollow?: () => void;
  onUnfollow?: () => void;
}

/** Follows an organization or, after a question, unfollows it. Who isn't signed in signs in first. */
export function useToggleGroupFollow({ groupId, isFollowing, trackAndToastParams, onFollow, onUnfollow }: Options) {
  const { entityName, eventName } = trackAndToastParams;
  const [following, setFollowing] = useState(isFollowing);
  const [lastHeard, setLastHeard] = useState(isFollowing);
  if (lastHeard !== isFollowing) {
    setLastHeard(isFollowing);
    setFollowing(isFollowing);
  }

  const { trackEvent } = useMixpanel();
  const { showFailure } = useToast();
  const { openAuthAnywhereModal } = useAuthAnywhereModal();
  const follow = useFollowGroup();
  const unfollow = useUnfollowGroup();

  const answer = (action: 'follow' | 'unfollow', onDone?: () => void) => ({
    onSuccess: () => {
      void trackEvent({ eventName, mixpanelEventParams: { action } });
      setFollowing(action === 'follow');
      onDone?.();
    },
    onError: (error: unknown) => showFailure(error, `Failed to ${action} ${entityName}`),
  });

  const toggle = () => {
    if (follow.isPending || unfollow.isPending) return;
    if (!following) return follow.mutate({ groupId }, answer('follow', onFollow));
    withUnfollowAlert(() => unfollow.mutate({ groupId }, answer('unfollow', onUnfollow)), entityName);
  };

  const toggleFollowing = () => {
    haptic('light');
    openAuthAnywhereModal({ callbacks: { onAuthSuccess: toggle } });
  };
  return { following, toggleFollowing };
}
