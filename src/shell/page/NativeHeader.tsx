import type { ReactNode } from 'react';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { type HeaderOptions, useSetHeaderOptions } from './useSetHeaderOptions';

type Props = Pick<
  HeaderOptions,
  'headerLeft' | 'headerRight' | 'hideBackButton' | 'headerTransparent' | 'useParentNavigation'
> & { headerTitle?: ReactNode };

/** Draws nothing itself: it sets the navigator's header. */
export function NativeHeader({ headerTitle, headerLeft, headerRight, ...options }: Props) {
  useSetHeaderOptions({
    ...options,
    headerTitle:
      typeof headerTitle === 'string' && headerTitle ? (
        <Paragraph variants={['semibold', 'medium']} numberOfLines={1} allowFontScaling={false}>
          {headerTitle}
        </Paragraph>
      ) : (
        headerTitle || undefined
      ),
    headerLeft: headerLeft || undefined,
    headerRight: headerRight || undefined,
  });
  return null;
}
