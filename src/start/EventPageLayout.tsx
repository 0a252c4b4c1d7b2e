import { StackNavigator } from '@/shell/navigation/StackNavigator';
import { stackOptions } from '@/shell/navigation/stackOptions';

const routeOptions = {
  index: { ...stackOptions.noHeader, ...stackOptions.noAnimation },
  'activity-feed': stackOptions.noHeader,
};

export function EventPageLayout() {
  return <StackNavigator routes={['index', 'activity-feed']} routeOptions={routeOptions} />;
}
