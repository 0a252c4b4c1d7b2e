import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { type ComponentType, createElement, type PropsWithChildren, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { DebugContextProvider } from '@/features/debug/DebugContext';
import { NotificationProvider } from '@/features/notifications/NotificationProvider';
import { NotificationsSetupWrapper } from '@/features/notifications/NotificationsSetupWrapper';
import { ModalProvider } from '@/features/opt-ins/useModal';
import { SharecutProvider } from '@/features/referrals/useSharecut';
import { SharecutExperimentProvider } from '@/features/referrals/useSharecutExperiment';
import { AuthAnywhereModalProvider } from '@/features/sign-in/useAuthAnywhereModal';
import { AudioContextProvider } from '@/features/song/AudioContext';
import { settings } from '@/platform/device/settings';
import { KeyboardProvider } from '@/platform/input/keyboard';
import { PaymentProvider } from '@/platform/payments/payments';
import { TrpcQueryClientProvider } from '@/services/api/TrpcQueryClientProvider';
import { stripePublishableKey } from '@/services/environment';
import { FeatureFlagProvider } from '@/services/flags/FeatureFlagProvider';
import { NavigationReadyProvider } from '@/services/navigation/readiness';
import { SplashScreenManagerProvider } from '@/services/navigation/SplashScreenManager';
import { HasUsedAppBeforeContextProvider } from '@/services/session/HasUsedAppBefore';
import { AuthProvider } from '@/services/session/SessionContext';
import { AppsFlyerProvider } from '@/services/telemetry/AppsFlyerProvider';
import { SentryEnhancedProvider } from '@/services/telemetry/SentryEnhancedProvider';
import { OnboardingExitLayer } from '@/shell/onboarding-exit/OnboardingExitLayer';
import { SentryBoundary } from '@/shell/page/SentryBoundary';
import { ClickOutsideProvider } from '@/ui/controls/click-outside/ClickOutsideProvider';
import { ActionSheetProvider } from '@/ui/controls/context-menu/ActionSheetProvider';
import { StandInPaymentSheet } from '@/ui/controls/StandInPaymentSheet';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { PageLayer } from '@/ui/foundation/overlays/readerLayers';
import { ToastProvider } from '@/ui/foundation/overlays/Toast';
import { MAX_APP_WIDTH } from '@/ui/foundation/tokens/measures';
import { ThemeProvider } from '@/ui/foundation/tokens/ThemeProvider';
import { PrefetchPermissionsWrapper } from './PrefetchPermissionsWrapper';

type Provider = ComponentType<{ children?: ReactNode }>;

const OutermostBoundary: Provider = ({ children }) => <SentryBoundary hideBackButton>{children}</SentryBoundary>;

const Keyboard: Provider = ({ children }) => (
  <KeyboardProvider preload={false} enabled={!usePlatform().isAndroid}>
    {children}
  </KeyboardProvider>
);

const Gestures: Provider = ({ children }) => (
  <GestureHandlerRootView style={styles.app}>{children}</GestureHandlerRootView>
);

const Theme: Provider = ({ children }) => <ThemeProvider defaultMode="dark">{children}</ThemeProvider>;

const Payments: Provider = ({ children }) => (
  <PaymentProvider
    publishableKey={stripePublishableKey()}
    urlScheme={settings.urlScheme}
    merchantIdentifier={settings.merchantId}
  >
    {children}
    <StandInPaymentSheet />
  </PaymentProvider>
);

// Outermost first. A provider may read those above it, so the order is part of the design.
const providers: Provider[] = [
  SplashScreenManagerProvider,
  NavigationReadyProvider,
  AppsFlyerProvider,
  AuthProvider,
  OutermostBoundary,
  Keyboard,
  HasUsedAppBeforeContextProvider,
  OnboardingExitLayer,
  TrpcQueryClientProvider,
  FeatureFlagProvider,
  SharecutExperimentProvider,
  Gestures,
  Theme,
  DebugContextProvider,
  NotificationProvider,
  NotificationsSetupWrapper,
  ClickOutsideProvider,
  Payments,
  ActionSheetProvider,
  SentryEnhancedProvider,
  ToastProvider,
  AuthAnywhereModalProvider,
  BottomSheetModalProvider as Provider,
  PageLayer,
  ModalProvider,
  PrefetchPermissionsWrapper,
  AudioContextProvider,
  SharecutProvider,
];

export const Providers = ({ children }: PropsWithChildren) =>
  providers.reduceRight<ReactNode>((inner, Provider) => createElement(Provider, null, inner), children);

const styles = StyleSheet.create({
  app: { flex: 1, width: '100%', maxWidth: MAX_APP_WIDTH, alignSelf: 'center', overflow: 'hidden' },
});
