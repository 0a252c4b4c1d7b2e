import { LinearGradient } from 'expo-linear-gradient';
import { useIsFocused } from 'expo-router';
import { ScanLine } from 'lucide-react-native';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useEnvironment } from '@/services/environment';
import { useHasUsedAppBeforeContext } from '@/services/session/HasUsedAppBefore';
import { Icon } from '@/ui/foundation/icons/Icon';
import { VexoWordMarkLogoWithParenthesis } from '@/ui/foundation/icons/marks';
import { useTabBarSettings } from '@/ui/foundation/layout/TabBarSettings';
import { useCachedVideo } from '@/ui/foundation/media/useCachedVideo';
import { VexoVideo } from '@/ui/foundation/media/VexoVideo';
import { Button } from '@/ui/foundation/press/Button';
import { Text } from '@/ui/foundation/text/Text';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { type SignInOutcome, WebViewAuthOverlay } from '../login-page/WebViewAuthOverlay';
import { AuthTakeoverAnimatedText } from './AuthTakeoverAnimatedText';
import { AuthTakeoverTicketScanner } from './AuthTakeoverTicketScanner';

export type TakeoverProps = SignInOutcome & { cancelButton?: { title: string; onPress: () => void } };

const shade = [toRGBA(Colors.black, 0.2), toRGBA(Colors.black, 0.2), toRGBA(Colors.black, 0.7)] as const;

/** Asks who is there: somebody with an account, somebody who only looks around, or door staff. */
export function BaseAuthTakeover({ cancelButton, ...outcome }: TakeoverProps) {
  const [opened, setOpened] = useState<'login' | 'scanner'>();
  const insets = useSafeAreaInsets();
  const tabBar = useTabBarSettings({ throwIfNotInTabBarRoute: false });
  const close = () => setOpened(undefined);

  return (
    <View style={styles.screen}>
      <View aria-hidden={opened === 'scanner'} collapsable={false} style={styles.page}>
        <AuthTakeoverVideoBackground />
        <LinearGradient colors={shade} locations={[0, 0.5, 1]} style={styles.shade} />
        {/* The blend mode reaches only what is drawn in the same parent, so this stands beside the video. */}
        <View style={[styles.top, { paddingTop: insets.top + Spacing.M }]}>
          <View style={styles.topRow}>
            <VexoWordMarkLogoWithParenthesis width={100} color={Colors.white} />
            <ResetButton />
          </View>
          <AuthTakeoverAnimatedText />
        </View>
        <View style={[styles.buttons, { paddingBottom: Math.max(insets.bottom, tabBar.height) + Spacing.M }]}>
          <Button size="lg" shape="pill" onPress={() => setOpened('login')}>
            Login or Sign up
          </Button>
          {cancelButton && (
            <Button variant="ghost" size="lg" onPress={cancelButton.onPress}>
              {cancelButton.title}
            </Button>
          )}
          <Button variant="ghost" size="lg" onPress={() => setOpened('scanner')}>
            <Icon as={ScanLine} size={18} />
            <Text>Ticket scanner</Text>
          </Button>
        </View>
      </View>
      <WebViewAuthOverlay {...outcome} isOpen={opened === 'login'} onClose={close} />
      {opened === 'scanner' && <AuthTakeoverTicketScanner onBack={close} onLoginTicketScannerSuccess={close} />}
    </View>
  );
}

function ResetButton() {
  const { isProd } = useEnvironment();
  const { resetHasUsedAppBefore } = useHasUsedAppBeforeContext();
  if (isProd) return null;
  return (
    <Button variant="ghost" size="sm" onPress={resetHasUsedAppBefore}>
      Reset App Onboarding
    </Button>
  );
}

const welcome = require('../../../../assets/welcome/welcome.mp4');

function AuthTakeoverVideoBackground() {
  const isFocused = useIsFocused();
  const { cachedUri, isLoading } = useCachedVideo(welcome);
  return (
    <View aria-hidden style={styles.video}>
      <VexoVideo
        source={cachedUri ? { uri: cachedUri } : welcome}
        shouldPlay={isFocused}
        isLooping
        isMuted
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      {isLoading && <ActivityIndicator size="small" color={Colors.white} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: Colors.black },
  page: { flex: 1 },
  video: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  shade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  top: { gap: Spacing.M, paddingHorizontal: Spacing.L, mixBlendMode: 'exclusion' },
  topRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  buttons: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    marginTop: 'auto',
    gap: Spacing.S,
    paddingHorizontal: Spacing.L,
  },
});
