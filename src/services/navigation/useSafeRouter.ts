import { reloadAppAsync } from 'expo';
import { type Href, type ImperativeRouter, useRouter } from 'expo-router';
import { useEffect, useMemo, useState } from 'react';
import { withoutSecretPaths } from '../telemetry/withoutSecrets';
import { createNavigationQueue } from './navigationQueue';
import { useNavigationReady } from './readiness';

type HrefOperation = 'replace' | 'navigate' | 'dismissTo';
type Kept = 'push' | 'back' | 'canGoBack' | 'canDismiss' | 'dismiss' | 'dismissAll' | 'reload' | 'setParams';

export type SafeRouter = Record<HrefOperation, (href: Href) => void> & Pick<ImperativeRouter, Kept>;

/** The app's only way to navigate: waits until there is a navigator, and never throws at its caller. */
export function useSafeRouter(): SafeRouter {
  const router = useRouter();
  const { isNavigationReady } = useNavigationReady();
  const [queue] = useState(createNavigationQueue);

  useEffect(() => {
    if (isNavigationReady) queue.open();
  }, [isNavigationReady, queue]);
  useEffect(() => queue.drop, [queue]);

  // Effects depend on the router, so it keeps its identity until readiness changes.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new router tells these effects to run again
  return useMemo(() => createSafeRouter(router, queue.run), [router, queue, isNavigationReady]);
}

type Run = ReturnType<typeof createNavigationQueue>['run'];

function createSafeRouter(router: ImperativeRouter, run: Run): SafeRouter {
  return {
    push: (href, options) => run(`push(${describe(href)})`, () => router.push(href, options)),
    replace: (href) => run(`replace(${describe(href)})`, () => router.replace(href)),
    navigate: (href) => run(`navigate(${describe(href)})`, () => router.navigate(href)),
    dismissTo: (href) => run(`dismissTo(${describe(href)})`, () => router.dismissTo(href)),
    setParams: (params) => run(`setParams(${describe(params)})`, () => router.setParams(params)),
    dismiss: (count) => run(`dismiss(${count ?? ''})`, () => router.dismiss(count)),
    dismissAll: () => run('dismissAll()', () => router.dismissAll()),
    reload: () => run('reload()', () => void reloadAppAsync()),
    back: () => run('back()', () => (router.canGoBack() ? router.back() : router.replace('/'))),
    canGoBack: () => router.canGoBack(),
    canDismiss: () => router.canDismiss(),
  };
}

/** For log lines, which may hold neither the session of a sign-in link nor the id of an order, which is its ticket. */
const describe = (target: unknown) =>
  withoutSecretPaths(
    JSON.stringify(target)?.replace(/((?:\b(?:token|code|state)|orderId|pendingEventId)"?[=:]"?)[^"&]+/gi, '$1…'),
    0,
  );
