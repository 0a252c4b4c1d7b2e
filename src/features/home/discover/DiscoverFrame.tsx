/*
 * Puts a page's list and its header into one scroll context, so that the list's offset can
 * collapse the header. The picture and blur hash come from the search params, the title and colour
 * from the caller.
 */
import type { PropsWithChildren } from 'react';
import { useDiscoverPageSearchParams } from '@/shell/navigation/params/discover/useDiscoverPageSearchParams';
import { ScrollHeaderExpanderContextProvider } from '@/ui/controls/ScrollHeaderExpanderContext';
import { DiscoverHeader } from './DiscoverHeader';

/** A list under the header that the page's address describes. */
export function DiscoverFrame({ children, ...header }: PropsWithChildren<{ title: string; gradientColor?: string }>) {
  const { imageUrl, blurHash } = useDiscoverPageSearchParams();
  return (
    <ScrollHeaderExpanderContextProvider>
      <DiscoverHeader {...header} imageUrl={imageUrl} blurHash={blurHash} />
      {children}
    </ScrollHeaderExpanderContextProvider>
  );
}
