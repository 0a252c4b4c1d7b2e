import { useRecyclingState } from '@shopify/flash-list';
import { PixelRatio } from 'react-native';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useNavigateToEvent } from '@/shell/navigation/go/event';
import { useNavigateToGroupProfile } from '@/shell/navigation/go/people';
import { type ContextMenuAction, VexoContextMenu } from '@/ui/controls/context-menu/VexoContextMenu';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { previewOfPreviousEvent } from './previews';
import type { ProfilePreviousEvent } from './useGetAccountProfilePreviousEvents';

const ACTIONS: ContextMenuAction[] = [
  { title: 'View event page', systemIcon: 'party.popper' },
  { title: 'View organizer profile', systemIcon: 'person.2.fill' },
];

export function PreviousEventTile({ event, width }: { event: ProfilePreviousEvent; width: number }) {
  const [flyerAspectRatio, setFlyerAspectRatio] = useRecyclingState(1, [event._id]);
  const { trackEvent } = useMixpanel();
  const navigateToEvent = useNavigateToEvent();
  const navigateToGroupProfile = useNavigateToGroupProfile();

  const openEvent = () => {
    void trackEvent({ eventName: 'Mobile-  Previous Event View-  Public Profile' });
    navigateToEvent({ url: event.url, flyerAspectRatio, preRenderedEventDetails: previewOfPreviousEvent(event) });
  };
  const openOrganizer = () => navigateToGroupProfile({ id: event.groupID });

  return (
    <VexoContextMenu
      title={event.name}
      actions={ACTIONS}
      onPress={({ nativeEvent }) => [openEvent, openOrganizer][nativeEvent.index]()}
    >
      <Pressable role="button" aria-label={event.name} onPress={openEvent}>
        <VexoImage
          source={{ uri: event.flyer }}
          recyclingKey={event._id}
          placeholder={event.flyerBlurHash}
          contentFit="cover"
          placeholderContentFit="cover"
          transformOptions={{ width: PixelRatio.getPixelSizeForLayoutSize(width), quality: 100 }}
          onLoad={({ source }) => setFlyerAspectRatio(source.width / source.height || 1, true)}
          style={{ width, aspectRatio: 0.73 }}
        />
      </Pressable>
    </VexoContextMenu>
  );
}
