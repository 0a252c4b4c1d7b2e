import { useSafeRouter } from '@/services/navigation/useSafeRouter';

/** Opens the public page of a series; `t` is a tracking link. */
export function useNavigateToMultiSessionEventPage() {
  const { push } = useSafeRouter();
  return (params: { url: string; t?: string }) => push({ pathname: '/(multiSessionEventPage)/series/[url]', params });
}
