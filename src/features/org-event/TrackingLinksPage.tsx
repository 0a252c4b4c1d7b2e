import { useState } from 'react';
import { listStyles } from '@/features/org-look/listStyles';
import { isForbidden, NoPermissionPage } from '@/features/permissions/PageFailure';
import { PermissionsFailure } from '@/features/permissions/PermissionsFailure';
import { GATE_FRESHNESS, useCheckPermissions } from '@/features/permissions/useCheckPermissions';
import { useGetEvent } from '@/services/api/data/useGetEvent';
import { AT_EACH_VISIT } from '@/services/api/queryChoices';
import { useEventGroupSearchParams } from '@/shell/navigation/params/organizer';
import { Page } from '@/shell/page/Page';
import { useFreshOnReturn } from '@/shell/page/useFreshOnReturn';
import { PageSectionList } from '@/ui/controls/page-lists/PageSectionList';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { HeaderPlusButton } from './sheet/HeaderPlusButton';
import { CreateTrackingLinkModal } from './tracking-links/CreateTrackingLinkModal';
import { TextBlast, TrackingLink } from './tracking-links/TrackingLink';
import { useGetTrackingLinks } from './tracking-links/trackingLinkCalls';

/** Where an event's visitors and buyers came from. */
export function TrackingLinksPage() {
  const { groupId, eventId } = useEventGroupSearchParams();
  const { hasPermission: mayAdd } = useCheckPermissions(
    ['edit_event_tracking_links'],
    groupId,
    eventId,
    GATE_FRESHNESS,
  );
  const [isCreating, setCreating] = useState(false);
  const links = useGetTrackingLinks({ eventId }, AT_EACH_VISIT);
  useFreshOnReturn(links);
  // Without the event a link has no address to copy, and its revenue no currency.
  const eventQuery = useGetEvent({ eventId });
  const event = eventQuery.data;

  const { trackingLinks = [], textBlasts = [] } = links.data ?? {};
  const sections = [
    { key: 'tl', data: trackingLinks },
    { key: 'tb', data: textBlasts },
  ].filter(({ data }) => event && data.length > 0);

  if (isForbidden(links.error)) return <NoPermissionPage />;
  return (
    <Page
      headerTitle="Tracking Links"
      rightIcon={mayAdd && <HeaderPlusButton label="Add a tracking link" onPress={() => setCreating(true)} />}
    >
      <PageSectionList
        sections={sections}
        keyExtractor={({ value }, index) => `${value}-${index}`}
        renderItem={({ item, section }) => {
          if (!event) return null;
          return section.key === 'tl' ? (
            <TrackingLink trackingLink={item} event={event} />
          ) : (
            <TextBlast textBlast={item} event={event} />
          );
        }}
        renderSectionHeader={({ section }) =>
          section.key === 'tb' ? (
            <Paragraph role="heading" variants={['center', 'spaced', 'uppercase', 'xs', 'margin']}>
              Text Blasts
            </Paragraph>
          ) : null
        }
        ListHeaderComponent={links.data && <PermissionsFailure />}
        stickySectionHeadersEnabled={false}
        gap={Spacing.S}
        loading={links.isPending || eventQuery.isPending}
        failure={failureOf(links) ?? failureOf(eventQuery)}
        refresh={links.refetch}
        contentContainerStyle={listStyles.content}
        EmptyComponent={
          <ListEmptyPlaceholder
            title="No Text Blasts"
            subtitle="There are no tracking links either."
            ctaText={mayAdd ? 'Add a tracking link' : undefined}
            ctaHandler={() => setCreating(true)}
            style={listStyles.empty}
          />
        }
      />
      {isCreating && (
        <CreateTrackingLinkModal eventId={eventId} trackingLinks={trackingLinks} onClose={() => setCreating(false)} />
      )}
    </Page>
  );
}
