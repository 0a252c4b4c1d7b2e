import { Mixpanel } from 'mixpanel-react-native';

export type MixpanelClient = Pick<Mixpanel, 'registerSuperProperties' | 'identify' | 'track'>;

export async function startMixpanel(token: string): Promise<MixpanelClient> {
  const client = new Mixpanel(token, false);
  await client.init();
  return client;
}
