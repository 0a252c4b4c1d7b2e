import type { PropsWithChildren } from 'react';
import type { VexoLoaderState } from './useVexoLoader';

export type PullFrameProps = PropsWithChildren<Pick<VexoLoaderState, 'isAtTop' | 'onScroll' | 'onScrollEndDrag'>>;
