import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { SentryBoundary } from '@/shell/page/SentryBoundary';
import { PageWrapperContextProvider } from '@/ui/foundation/layout/PageWrapperContext';
import { useTabBarSettings } from '@/ui/foundation/layout/TabBarSettings';
import { profilePageStyles } from './kit/profilePageStyles';

/** The frame of every profile screen. It ends above the tab bar, where there is one. */
export function ProfileWrapper({ children }: PropsWithChildren) {
  const { height } = useTabBarSettings({ throwIfNotInTabBarRoute: false });
  return (
    <SentryBoundary>
      <PageWrapperContextProvider hasImage={false}>
        <View style={[profilePageStyles.profileWrapper, { paddingBottom: height }]}>{children}</View>
      </PageWrapperContextProvider>
    </SentryBoundary>
  );
}
