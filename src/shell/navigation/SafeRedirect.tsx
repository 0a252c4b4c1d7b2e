import type { Href } from 'expo-router';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';

type Target = string | { pathname: string; params?: Record<string, unknown> };

const asQuery = (params: Record<string, unknown>) =>
  new URLSearchParams(Object.entries(params).map(([key, value]) => [key, String(value)])).toString();

const asPath = (target: Target) =>
  typeof target === 'string' || !target.params
    ? typeof target === 'string'
      ? target
      : target.pathname
    : `${target.pathname}?${asQuery(target.params)}`;

export function SafeRedirect({ href }: { href: Target }) {
  const { replace } = useSafeRouter();
  const path = asPath(href);
  useEffect(() => replace(path as Href), [path, replace]);
  return <View />;
}
