import { useSession } from '@/services/session/SessionContext';
import { StackNavigator } from '@/shell/navigation/StackNavigator';
import { stackOptions } from '@/shell/navigation/stackOptions';

const options = { ...stackOptions.default, ...stackOptions.noHeader };

/** The stack of a part of the app that is still to come. */
export function ComingSoonStack() {
  return <StackNavigator routes={[]} defaultOptions={options} />;
}

/** By the router's own order this tab would open on the form for a new event, where the tab bar hides. */
export function ComingSoonOrgTabStack() {
  const { auth } = useSession();
  return <StackNavigator routes={[auth ? 'groups/index' : 'create/intro']} defaultOptions={options} />;
}
