import { StackNavigator } from '@/shell/navigation/StackNavigator';
import { stackOptions } from '@/shell/navigation/stackOptions';

const options = { ...stackOptions.default, ...stackOptions.noHeader };

/** The stack of a part of the app that is still to come. */
export function ComingSoonStack() {
  return <StackNavigator routes={[]} defaultOptions={options} />;
}
