import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** A picture of what a view shows, as the address of a file on this device. */
export const captureView = (view: RefObject<View | null>): Promise<string> =>
  captureRef(view, { format: 'jpg', quality: 1 });
