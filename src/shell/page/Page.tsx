import { useHeaderHeight } from 'expo-router/react-navigation';
import type { PropsWithChildren, ReactNode } from 'react';
import { StatusBar } from 'react-native';
import { PageWrapperContextProvider } from '@/ui/foundation/layout/PageWrapperContext';
import { bottomMarginForNavigationBar, VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { NativeHeader } from './NativeHeader';
import { SentryBoundary } from './SentryBoundary';

export const MIN_ANDROID_STATUS_BAR_HEIGHT = 56;

/** How much of the page a transparent header covers, not counting the status bar's inset. */
export const getAndroidHeaderPaddingTop = (disabled: boolean, hasHeader: boolean) =>
  disabled || !hasHeader ? 0 : Math.max(StatusBar.currentHeight ?? 0, MIN_ANDROID_STATUS_BAR_HEIGHT);

type Props = PropsWithChildren<{
  headerTitle?: ReactNode;
  rightIcon?: ReactNode;
  leftIcon?: ReactNode;
  hideBackButton?: boolean;
  headerTransparent?: boolean;
  disableAndroidPadding?: boolean;
  useSafeArea?: boolean;
  useParentNavigation?: boolean;
}>;

/** The frame of a full screen: native header, page context for its lists, error boundary, safe area. */
export function Page({
  children,
  headerTitle,
  rightIcon,
  leftIcon,
  hideBackButton = false,
  headerTransparent = false,
  disableAndroidPadding = false,
  useSafeArea = true,
  useParentNavigation,
}: Props) {
  const { isAndroid } = usePlatform();
  const headerHeight = useHeaderHeight();
  const hasTitle = typeof headerTitle === 'string' ? headerTitle.trim() !== '' : Boolean(headerTitle);
  const hasHeader = hasTitle || Boolean(rightIcon) || Boolean(leftIcon);
  const isUnderHeader = headerTransparent && hasHeader;
  // On Android the page itself stays clear of a header that lies over it; elsewhere its lists do.
  const padsForHeader = isAndroid && useSafeArea && isUnderHeader && !disableAndroidPadding;

  return (
    <PageWrapperContextProvider headerPaddingTop={isUnderHeader && !padsForHeader ? headerHeight : 0}>
      {hasHeader && (
        <NativeHeader
          headerTitle={headerTitle}
          headerTransparent={headerTransparent}
          headerRight={rightIcon}
          headerLeft={leftIcon}
          hideBackButton={hideBackButton}
          useParentNavigation={useParentNavigation}
        />
      )}
      <SentryBoundary hideBackButton={hideBackButton}>
        {useSafeArea ? (
          <VEXOSafeArea
            edges={isAndroid && (padsForHeader || !hasHeader) ? ['top', 'bottom'] : ['bottom']}
            style={{
              flex: 1,
              marginTop: getAndroidHeaderPaddingTop(!padsForHeader, hasHeader),
              marginBottom: bottomMarginForNavigationBar,
            }}
          >
            {children}
          </VEXOSafeArea>
        ) : (
          children
        )}
      </SentryBoundary>
    </PageWrapperContextProvider>
  );
}
