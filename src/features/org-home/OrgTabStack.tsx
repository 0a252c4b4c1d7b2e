import { useNavigationState } from 'expo-router/react-navigation';
import { useSession } from '@/services/session/SessionContext';
import { StackNavigator } from '@/shell/navigation/StackNavigator';
import { stackOptions } from '@/shell/navigation/stackOptions';

const { noHeader, noAnimation, fadeAnimation } = stackOptions;

const routeOptions = {
  'groups/index': { ...noHeader, ...noAnimation },
  'groups/[groupId]': { ...noHeader, ...noAnimation, gestureEnabled: false },
  'groups/create': noHeader,
  'create/intro': { ...noHeader, ...fadeAnimation },
  // A swipe back would leave a new event without a question.
  'create/index': { ...noHeader, ...fadeAnimation, gestureEnabled: false },
};
const routes = Object.keys(routeOptions);
const signedInOnly = routes.filter((route) => route.startsWith('groups/'));

/** One stack for visitors and organizers: who signs in in the middle of a new event keeps the form. */
export function OrgTabStack() {
  const { auth, isLoading } = useSession();
  // A page on top of the tabs takes the focus, and its Back must find the stack. So the selected tab counts.
  const isSelected = useNavigationState(({ routes, index }) => routes[index]?.name === '(orgTab)');

  // Behind another tab the stack goes, so that each visit of this one begins at the organization's home.
  // Drawn before the stored session is read, the stack would turn a reloaded address away for good.
  if (!isSelected || isLoading) return null;
  return <StackNavigator routes={routes} routeOptions={routeOptions} closedRoutes={auth ? undefined : signedInOnly} />;
}
