import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useOwnParams } from '@/services/navigation/useOwnParams';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useSession } from '@/services/session/SessionContext';
import { readTokenClaims } from '@/services/session/tokenClaims';
import { callSentry } from '@/services/telemetry/sentry';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { EventVisualsLoader } from '@/ui/foundation/loading/VexoLoader';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Header } from '@/ui/foundation/text/Header';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

const MOVE_ON_MS = 300;

/** Signs in whoever opens a sign-in link. */
export function Magic() {
  const token = readLinkToken(useOwnParams().token?.toString());
  const { auth, isLoading, setAuth } = useSession();
  const router = useSafeRouter();
  const session = parseSessionFromToken(token);
  const goHome = () => router.replace('/');

  const signIn = useEffectEvent((linkToken: string) => {
    if (!session) return logInvalidToken(linkToken);
    if (auth && isOutlived(linkToken, auth.token)) return;
    if (auth?.token !== linkToken) setAuth({ type: 'account', token: linkToken, userId: session.userId });
    if (session.operator) reportOperator(session.operator);
  });
  const moveOn = useEffectEvent(() => {
    if (session) goHome();
  });

  useEffect(() => {
    if (isLoading) return; // the link may have started the app
    signIn(token);
    const timer = setTimeout(() => moveOn(), MOVE_ON_MS);
    return () => clearTimeout(timer);
  }, [token, isLoading]);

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

/** The session token in a sign-in link, which holds it as it is or in base64. */
function readLinkToken(parameter = '') {
  if (parameter.includes('.')) return parameter;
  try {
    return atob(parameter);
  } catch {
    return '';
  }
}

/** Whose session a token opens. Nothing when it is no token of an account. */
function parseSessionFromToken(token: string) {
  const { id, type = 'account', payload } = readTokenClaims(token) ?? {};
  return id && payload && type === 'account' ? { userId: id, operator: payload.operator } : undefined;
}

/**
 * Whether the same person is signed in for longer than the link would do it. An old link's session may be over: it
 * would sign them out, and the tickets that are kept on the phone would go.
 */
function isOutlived(linkToken: string, token: string) {
  const [link, present] = [linkToken, token].map(readTokenClaims);
  const isSamePerson = link?.id === present?.id && link?.payload?.operator === present?.payload?.operator;
  return isSamePerson && (link?.exp ?? Infinity) < (present?.exp ?? Infinity);
}

/** Neither the token nor the parser's error, which quotes it, may reach the console. */
function logInvalidToken(token: string) {
  if (token && !readTokenClaims(token)) console.error('Failed to decode token:', 'its claims are unreadable');
  console.error('Invalid token received');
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
