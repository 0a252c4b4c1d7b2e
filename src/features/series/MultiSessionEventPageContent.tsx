import { View } from 'react-native';
import type { MultiSessionEventResponse } from '@/features/event-data/useGetMultiSessionEvent';
import { getErrorCode } from '@/services/api/errors';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';
import { PageSectionList } from '@/ui/controls/page-lists/PageSectionList';
import { PageNotFound } from '@/ui/foundation/layout/PageNotFound';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { ListEmptyPlaceholder, MARGIN_FOR_CENTERING } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { VexoLoader } from '@/ui/foundation/loading/VexoLoader';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import { MultiSessionEventPageEventListItem } from './events/MultiSessionEventPageEventListItem';
import { MultiSessionEventPageListItemBackground } from './events/MultiSessionEventPageListItemBackground';
import { useGetMultiSessionEventPageSections } from './events/useGetMultiSessionEventPageSections';
import { MultiSessionEventPageHeader } from './header/MultiSessionEventPageHeader';

interface Props {
  apiResponse: MultiSessionEventResponse;
  groupId?: string;
  mseId?: string;
  trackingLink?: string;
  /** Called after a save: the server goes on working on the series. */
  onAsyncEdit: () => void;
  onListItemPress: () => void;
}

/** A series and its events, without the frame of a page. */
export function MultiSessionEventPageContent({
  apiResponse,
  groupId,
  mseId,
  trackingLink,
  onAsyncEdit,
  onListItemPress,
}: Props) {
  const { data: series, error, isPending, refetch } = apiResponse;
  const sections = useGetMultiSessionEventPageSections(apiResponse);

  if (getErrorCode(error) === 'NOT_FOUND') return <SeriesNotFound />;
  if (isPending) return <LoadingSeries />;
  return (
    <PageSectionList
      gap={0}
      sections={sections}
      keyExtractor={({ _id }) => _id}
      refresh={refetch}
      failure={failureOf(apiResponse, { title: "We couldn't load this series", retryText: 'Retry' })}
      EmptyComponent={<NoEvents onRetry={refetch} />}
      ListHeaderComponent={
        series && (
          <MultiSessionEventPageHeader
            series={series}
            groupId={groupId}
            mseId={mseId}
            refetch={refetch}
            asyncRefresh={onAsyncEdit}
          />
        )
      }
      renderSectionHeader={({ section }) => (
        <MultiSessionEventPageListItemBackground index={section.index}>
          <Paragraph role="heading" variants={['small', 'label']}>
            {section.title}
          </Paragraph>
        </MultiSessionEventPageListItemBackground>
      )}
      renderItem={({ item }) => (
        <MultiSessionEventPageListItemBackground index={1}>
          <MultiSessionEventPageEventListItem
            event={item}
            mseId={mseId}
            groupId={groupId}
            isEditing={!!groupId && !!mseId}
            trackingLink={trackingLink}
            onPress={onListItemPress}
          />
        </MultiSessionEventPageListItemBackground>
      )}
      ListFooterComponent={
        <MultiSessionEventPageListItemBackground index={1}>
          <View style={{ height: 250 }} />
        </MultiSessionEventPageListItemBackground>
      }
    />
  );
}

function SeriesNotFound() {
  const { safeGoBack } = useSafeGoBack();
  return (
    <PageNotFound
      headerText="Uh oh, this series does not exist"
      paragraphText="This series may have been deleted or you may have navigated to the wrong URL."
      buttonText="Go Back"
      onButtonPress={safeGoBack}
    />
  );
}

function LoadingSeries() {
  const { height } = useDimensions();
  return (
    <View style={{ height: height - 200, justifyContent: 'center', backgroundColor: GlobalColors.background }}>
      <VexoLoader />
    </View>
  );
}

const NoEvents = ({ onRetry }: { onRetry: () => void }) => (
  <ListEmptyPlaceholder
    checkIfInternetConnected={false}
    title="This series has no events yet"
    ctaText="Retry"
    ctaHandler={onRetry}
    style={{ marginTop: MARGIN_FOR_CENTERING }}
  />
);
