import { Lock } from 'lucide-react-native';
import { listStyles } from '@/features/org-look/listStyles';
import { OncePermissionsAreKnown } from '@/features/permissions/FullPageRequirePermissions';
import { RequirePermissions } from '@/features/permissions/RequirePermissions';
import { useGetMultiSessionEventPagesParams } from '@/shell/navigation/params/organizer';
import { Page } from '@/shell/page/Page';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { Colors } from '@/ui/foundation/tokens/colors';
import { MultiSessionAnalytics } from './series/MultiSessionAnalytics';

/** What all dates of a series have sold together. */
export function MultiSessionEventAnalytics() {
  const { groupId, mseId } = useGetMultiSessionEventPagesParams();
  return (
    <OncePermissionsAreKnown>
      <Page headerTitle="Analytics">
        <RequirePermissions
          requiredPermissions={['view_multi_session_analytics']}
          groupId={groupId}
          noPermissionComponent={
            <ListEmptyPlaceholder
              visual={<Lock size={48} strokeWidth={1.25} color={Colors.white} />}
              title="You do not have permission to view this page"
              subtitle="Please contact your organization administrator if you believe you should have access"
              style={listStyles.empty}
            />
          }
        >
          {() => <MultiSessionAnalytics mseId={mseId} groupId={groupId} />}
        </RequirePermissions>
      </Page>
    </OncePermissionsAreKnown>
  );
}
