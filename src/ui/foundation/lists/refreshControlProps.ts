import type { RefreshControlProps as NativeProps } from 'react-native';

export type RefreshControlProps = Pick<
  NativeProps,
  'refreshing' | 'onRefresh' | 'progressViewOffset' | 'style' | 'children'
> & {
  /** The spinner's colour. */
  color?: string;
};
