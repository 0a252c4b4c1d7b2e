import { getCurrencyFromCountry } from '@/domain/countries';
import { getOrganizersCountry } from '@/platform/device/locale';
import { useGetGroup } from '@/services/api/data/useGetGroup';

/** What an event sells in, once that is known. Without an organization it is what the first one will have. */
export function useEventCurrency(groupId?: string) {
  const { data } = useGetGroup({ groupId: groupId ?? '' }, { enabled: !!groupId });
  const country = getOrganizersCountry();
  return groupId ? data?.group.currency : country && getCurrencyFromCountry(country);
}
