import type { OwnAccount } from '@/services/api/data/useGetAccount';
import { useUpdateAccountSettings } from '@/services/api/data/useUpdateAccountSettings';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Rows, SwitchRow } from '../forms/rows';

export function PrivacyRows({ account: { profilePermissions, hideMeFromGuestLists } }: { account: OwnAccount }) {
  const { showFailure } = useToast();
  // A failure is told also to who has left the page, because they believe to be hidden.
  const { mutate: save } = useUpdateAccountSettings({
    onError: (error) => showFailure(error, 'Error updating account'),
  });
  const { isPublicProfile, showGoingToEvents } = profilePermissions;
  return (
    <Rows>
      <SwitchRow
        label="Public profile"
        toolTipText="Whether your Vexo profile is visible to other users on the platform. This includes social media links and other information that you choose to share."
        value={isPublicProfile}
        onChange={(isOn) => save({ profilePermissions: { isPublicProfile: isOn } })}
      />
      <SwitchRow
        label="Show me on public guestlists"
        toolTipText="Whether your profile is shown on the guestlists of events you are attending. Guestlists are only visible on events that the organizer has made public."
        value={!hideMeFromGuestLists}
        onChange={(isOn) => save({ hideMeFromGuestLists: !isOn })}
      />
      <SwitchRow
        label="Show events I'm attending"
        toolTipText="Whether events that you're attending are shown on your public profile."
        value={isPublicProfile && showGoingToEvents}
        disabled={!isPublicProfile}
        onChange={(isOn) => save({ profilePermissions: { showGoingToEvents: isOn } })}
      />
    </Rows>
  );
}
