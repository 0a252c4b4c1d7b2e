import { RefreshControl as NativeRefreshControl } from 'react-native';
import { Colors } from '../tokens/colors';
import type { RefreshControlProps } from './refreshControlProps';

/** Pull to refresh, for the `refreshControl` of any scroll view. */
export function RefreshControl({ color, ...control }: RefreshControlProps) {
  // Android draws the spinner on a disc, which is white unless told otherwise.
  return (
    <NativeRefreshControl
      tintColor={color}
      colors={color ? [color] : undefined}
      progressBackgroundColor={Colors.backgroundLight}
      {...control}
    />
  );
}
