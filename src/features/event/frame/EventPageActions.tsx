import Animated, { FadeIn } from 'react-native-reanimated';
import { isTrackingLinkValueFromVexoMarketplace } from '@/domain/links/trackingLinks';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { useNavigateToOrders } from '@/shell/navigation/go/orders';
import { usePublicEventPageSearchParams } from '@/shell/navigation/params/event/usePublicEventPageSearchParams';
import { buildEventUrl } from '@/shell/sharing/links';
import { BackButton } from '@/ui/controls/header/BackButton';
import { GlassDisc } from '@/ui/controls/header/GlassDisc';
import { VexoPageHeader } from '@/ui/controls/header/VexoPageHeader';
import { ShareButton } from '@/ui/controls/links/ShareButton';
import { VEXOBlurView } from '@/ui/foundation/layout/BlurView';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { BorderRadius, IconSizing, Spacing } from '@/ui/foundation/tokens/measures';

/** The buttons that float over the page: back, the viewer's own tickets, share. */
export function EventPageActions({ eventUrl, isAttendee }: { eventUrl: string; isAttendee: boolean }) {
  const { palette } = useEventPageContext();
  const { url, a: affiliateLink, t: trackingLink } = usePublicEventPageSearchParams();
  const shareLink = buildEventUrl({
    eventUrl: eventUrl || url, // a link's preview has no address
    affiliateLink,
    // The app's own links tell where somebody found the event, which isn't true of the next person.
    trackingLink: isTrackingLinkValueFromVexoMarketplace(trackingLink) ? undefined : trackingLink,
  });

  return (
    <VexoPageHeader float>
      <GlassDisc tint={palette.blurTint}>
        <BackButton iconColor={palette.textPrimary} />
      </GlassDisc>
      {isAttendee && <ViewTicketsButton />}
      <GlassDisc tint={palette.blurTint}>
        <ShareButton
          url={shareLink.href}
          shareMixpanelParams={{ eventName: 'Mobile-  Share-  Event Page' }}
          size={IconSizing.M}
          iconColor={palette.textPrimary}
        />
      </GlassDisc>
    </VexoPageHeader>
  );
}

/** Leads somebody who goes to the event to their tickets for it. */
function ViewTicketsButton() {
  const { eventId, palette } = useEventPageContext();
  const { navigateToOrders } = useNavigateToOrders();
  return (
    <Animated.View entering={FadeIn}>
      <PressableScaled role="link" onPress={() => navigateToOrders({ eventId })}>
        <VEXOBlurView.GlassMorphic
          tint={palette.blurTint}
          style={{ borderRadius: BorderRadius.MAX, paddingHorizontal: Spacing.L, paddingVertical: Spacing.S }}
        >
          <Paragraph variants={['xs', 'center']} style={{ color: palette.textPrimary }}>
            View Your Tickets
          </Paragraph>
        </VEXOBlurView.GlassMorphic>
      </PressableScaled>
    </Animated.View>
  );
}
