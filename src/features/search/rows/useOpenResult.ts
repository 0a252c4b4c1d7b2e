import { Keyboard } from 'react-native';
import { useMixpanel } from '@/services/telemetry/useMixpanel';

/** What every row's press does around its own navigation. */
export function useOpenResult() {
  const { trackEvent } = useMixpanel();
  return (navigate: () => void, mixpanelEventParams: { listType: string } & Record<string, unknown>) => {
    Keyboard.dismiss();
    navigate();
    void trackEvent({ eventName: 'Mobile- Card Click - Search Page', mixpanelEventParams });
  };
}
