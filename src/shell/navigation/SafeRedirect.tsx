import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';

type Target = string | { pathname: string; params?: Record<string, unknown> };

function asPath(target: Target) {
  if (typeof target === 'string') return target;
  if (!target.params) return target.pathname;
  const params = Object.entries(target.params).map(([name, value]) => [name, String(value)]);
  return `${target.pathname}?${new URLSearchParams(params)}`;
}

export function SafeRedirect({ href }: { href: Target }) {
  const { replace } = useSafeRouter();
  const path = asPath(href);
  useEffect(() => replace(path), [path, replace]);
  return <View />;
}
