import { useFeatureFlagFocusListener } from '@/services/flags/useFeatureFlagFocusListener';
import { StackNavigator } from '@/shell/navigation/StackNavigator';
import { stackOptions } from '@/shell/navigation/stackOptions';

const routes = ['explore/index'];
const options = { ...stackOptions.default, ...stackOptions.noHeader, ...stackOptions.noAnimation };

export function ExploreTabStack() {
  useFeatureFlagFocusListener({});
  return <StackNavigator routes={routes} defaultOptions={options} />;
}
