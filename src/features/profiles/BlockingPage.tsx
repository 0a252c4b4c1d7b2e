import { SocialProfileList } from '@/features/follows/SocialProfileList';
import { Page } from '@/shell/page/Page';
import { ListEmptyPlaceholderCustom } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { ListSpinner } from './social/SearchableProfiles';
import { useListMyBlocking } from './social/socialLists';

export function BlockingPage() {
  const blocking = useListMyBlocking();
  return (
    <Page headerTitle="Blocked Accounts" useSafeArea={false}>
      <SocialProfileList.Account.Blocked
        profiles={blocking.data?.asSocialProfiles ?? []}
        failure={failureOf(blocking, { retryText: 'Retry' })}
        loading={blocking.isPending}
        numSkeleton={1}
        SkeletonComponent={<ListSpinner />}
        EmptyComponent={
          <ListEmptyPlaceholderCustom
            title="None found."
            subtitle="It looks like you haven't blocked anyone."
            style={{ flexGrow: 1 }}
          />
        }
      />
    </Page>
  );
}
