import { NavigationRouteContext } from 'expo-router/react-navigation';
import { use } from 'react';

/** Beside its texts the router gives some routes an object, which is no parameter. */
function asText(value: unknown) {
  if (Array.isArray(value)) return value.map(String);
  return value === undefined || typeof value === 'object' ? undefined : String(value);
}

/**
 * The parameters of the screen's own route, as they were sent. The router has decoded them when it read the address;
 * its `useLocalSearchParams` does so once more, and takes the "%2d" in a blur hash for a dash.
 */
export function useOwnParams(): Record<string, string | string[] | undefined> {
  const params = use(NavigationRouteContext)?.params ?? {};
  return Object.fromEntries(Object.entries(params).map(([name, value]) => [name, asText(value)]));
}
