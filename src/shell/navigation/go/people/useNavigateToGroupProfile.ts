import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { getGroupProfileUrl, type ProfileReference } from '../../profileUrls';

export function useNavigateToGroupProfile() {
  const { push } = useSafeRouter();
  return (profile: ProfileReference) => push(getGroupProfileUrl(profile));
}
