import AsyncStorage from '@react-native-async-storage/async-storage';
import type { MixpanelClient } from './mixpanel';

export async function startMixpanel(token: string): Promise<MixpanelClient> {
  const { Mixpanel } = await import('mixpanel-react-native');
  const client = new Mixpanel(token, false, false, AsyncStorage);
  await client.init();
  return client;
}
