import type { Ref } from 'react';
import type PagerViewOfPhones from 'react-native-pager-view';
import type { PagerViewProps } from 'react-native-pager-view';

type Handle = Pick<PagerViewOfPhones, 'setPage' | 'setPageWithoutAnimation'>;
export type PagerProps = Pick<PagerViewProps, 'children' | 'style' | 'initialPage'> & {
  scrollEnabled?: boolean;
  ref?: Ref<Handle>;
  onPageScroll?(event: { nativeEvent: { position: number; offset: number } }): void;
  onPageSelected?(event: { nativeEvent: { position: number } }): void;
  onPageScrollStateChanged?(event: { nativeEvent: { pageScrollState: 'idle' | 'dragging' | 'settling' } }): void;
};
