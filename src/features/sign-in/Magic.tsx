import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useOwnParams } from '@/services/navigation/useOwnParams';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useSession } from '@/services/session/SessionContext';
import { callSentry } from '@/services/telemetry/sentry';
import { EventVisualsLoader } from '@/ui/foundation/icons/VexoLoader';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Header } from '@/ui/foundation/text/Header';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { logInvalidToken, parseSessionFromToken, readLinkToken } from './sign-in-link/parseSessionFromToken';

const MOVE_ON_MS = 300;

/** Signs in whoever opens a sign-in link. */
export function Magic() {
  const token = readLinkToken(useOwnParams().token?.toString());
  const { auth, setAuth } = useSession();
  const router = useSafeRouter();
  const session = parseSessionFromToken(token);
  const goHome = () => router.replace('/');

  const signIn = useEffectEvent((linkToken: string) => {
    if (!session) return logInvalidToken(linkToken);
    if (auth?.token !== linkToken) setAuth({ type: 'account', token: linkToken, userId: session.userId });
    if (session.operator) reportOperator(session.operator);
  });
  const moveOn = useEffectEvent(() => {
    if (session) goHome();
  });

  useEffect(() => {
    signIn(token);
    const timer = setTimeout(() => moveOn(), MOVE_ON_MS);
    return () => clearTimeout(timer);
  }, [token]);

  return (
    <VEXOSafeArea edges={['left', 'right', 'top']} style={styles.page}>
      {session ? (
        <EventVisualsLoader />
      ) : (
        <>
          <Header variants={['h2', 'center']}>Oops, something isn't right.</Header>
          <LegacyButton onPress={goHome}>Let's get you home</LegacyButton>
        </>
      )}
    </VEXOSafeArea>
  );
}

const reportOperator = (operator: string) =>
  callSentry((sentry) =>
    sentry.addBreadcrumb({
      category: 'auth',
      type: 'login',
      message: 'operator logged in',
      level: 'info',
      data: { operator },
    }),
  );

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XL,
    padding: Spacing.XL,
    backgroundColor: GlobalColors.background,
  },
});
