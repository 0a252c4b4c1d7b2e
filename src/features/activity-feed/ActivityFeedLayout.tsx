import { StackNavigator } from '@/shell/navigation/StackNavigator';
import { stackOptions } from '@/shell/navigation/stackOptions';

const options = { ...stackOptions.default, ...stackOptions.noHeader };

export function ActivityFeedLayout() {
  return <StackNavigator routes={['index']} defaultOptions={options} />;
}
