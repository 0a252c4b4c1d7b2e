import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useGroupSearchParams } from '../../params/organizer/useGroupSearchParams';

/** Without an index the page adds a link. */
export function useNavigateToUpdateCustomLink() {
  const { push } = useSafeRouter();
  const { groupId } = useGroupSearchParams();
  return (linkIndex?: number) =>
    push({
      pathname: '/groups/[groupId]/settings/custom-links/update',
      params: { groupId, ...(linkIndex !== undefined && { linkIndex }) },
    });
}
