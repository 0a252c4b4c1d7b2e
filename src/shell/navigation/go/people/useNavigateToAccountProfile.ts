import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { type AccountProfileReference, getAccountProfileUrl } from '../../profileUrls';

export function useNavigateToAccountProfile() {
  const { push } = useSafeRouter();
  return (profile: AccountProfileReference) => push(getAccountProfileUrl(profile));
}
