import type { FC } from 'react';
import NativePager from 'react-native-pager-view';
import type { PagerProps } from './pagerProps';

export const PagerView = NativePager as unknown as FC<PagerProps>;
