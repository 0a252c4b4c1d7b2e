import type { RefreshControlProps as NativeProps } from 'react-native';

export type RefreshControlProps = Pick<
  NativeProps,
  'refreshing' | 'onRefresh' | 'progressViewOffset' | 'style' | 'children'
> & {
  /** Of the spinner. */
  color?: string;
};
