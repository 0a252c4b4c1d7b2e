/*
 * Wraps the gallery's routes in the providers that their controls rely on, for gestures, safe
 * areas, theme, navigation, action sheets, toasts, reports and sheets. The order matters:
 * ReportPanel reads its lines from ReportProvider and so has to stay inside it, below the frame
 * that holds the current route.
 */
import '@/ui/foundation/tokens/global.css';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { Slot } from 'expo-router';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { NavigationReadyProvider, NavigationReadySignal } from '@/services/navigation/readiness';
import { ActionSheetProvider } from '@/ui/controls/context-menu/ActionSheetProvider';
import { AlertHost } from '@/ui/foundation/overlays/AlertHost';
import { ToastProvider } from '@/ui/foundation/overlays/Toast';
import { useCustomEventPageFonts, useDesignKitFonts } from '@/ui/foundation/text/fonts';
import { ThemeProvider } from '@/ui/foundation/tokens/ThemeProvider';
import { Frame } from '../Frame';
import { ReportPanel, ReportProvider } from '../report';

export default function GalleryRoot() {
  // Routes wait for these fonts, but an error lets them through too, so a failed load does not
  // leave the frame empty. The result of the next hook is not used, so its fonts hold nothing
  // back.
  const { loaded, error } = useDesignKitFonts();
  useCustomEventPageFonts();
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider>
        <ThemeProvider>
          <NavigationReadyProvider>
            <ActionSheetProvider>
              <ToastProvider>
                <ReportProvider>
                  <BottomSheetModalProvider>
                    <Frame>{(loaded || error) && <Slot />}</Frame>
                    <ReportPanel />
                  </BottomSheetModalProvider>
                </ReportProvider>
                <NavigationReadySignal />
              </ToastProvider>
            </ActionSheetProvider>
          </NavigationReadyProvider>
          <AlertHost />
        </ThemeProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
