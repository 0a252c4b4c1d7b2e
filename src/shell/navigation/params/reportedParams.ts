import { useEffect, useEffectEvent } from 'react';
import { useLogNavigationError } from '../useLogNavigationError';
import { type RawParams, useRouteParams } from './routeParams';

/** What a reader found, with a stand-in for every bad value. */
export type Reading<Params> = { params: Params; faults: [paramName: string, value: unknown][] };

const isText = (value: unknown): value is string => typeof value === 'string';
export const isFilledText = (value: unknown): value is string => isText(value) && value !== '';

/** Never fails: reports a bad value once, sends the person home, and gives its stand-in meanwhile. */
export function useReportedParams<Params>(
  hookName: string,
  read: (raw: RawParams, path: string) => Reading<Params>,
  path?: string,
): Params {
  const { params, faults } = useRouteParams(read, path);
  const { logAndHandleError } = useLogNavigationError();
  const report = useEffectEvent((found: typeof faults) => {
    for (const [paramName, value] of found) logAndHandleError(hookName, paramName, value);
  });

  useEffect(() => report(faults), [faults]);

  return params;
}

/** The reader of most routes: every parameter is a text. Only the first fault counts, as the person leaves anyway. */
export function textParams<Name extends string>(hookName: string, ...names: Name[]) {
  const read = (raw: RawParams): Reading<Record<Name, string>> => {
    const texts = names.map((name) => [name, isText(raw[name]) ? raw[name] : '']);
    const bad = names.find((name) => !isText(raw[name]));
    return { params: Object.fromEntries(texts), faults: bad ? [[bad, raw[bad]]] : [] };
  };
  return () => useReportedParams(hookName, read);
}
