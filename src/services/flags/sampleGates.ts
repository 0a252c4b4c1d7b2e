import { settings } from '@/platform/device/settings';
import { settleWithin } from '../settleWithin';
import { type GateSource, type Gates, PATIENCE_MS } from './gates';

type Answers = {
  gates?: Record<string, boolean>;
  experiments?: Record<string, unknown>;
  dynamicConfigs?: Record<string, Record<string, unknown>>;
};

/** Without a Statsig key the switches come from the app's own server, the same for everybody. */
export const startSampleGates: GateSource = async (_user, publish) => {
  let answer: Promise<{ success: boolean }> | undefined;
  const ask = async () => {
    try {
      publish(toGates(await fetchAnswers()));
      return { success: true };
    } catch (error) {
      answer = undefined;
      console.warn('[SampleGates] No answer yet:', error);
      return { success: false };
    }
  };
  const tell = () => (answer ??= ask());
  await settleWithin(PATIENCE_MS, tell());
  return tell;
};

async function fetchAnswers(): Promise<Answers> {
  const response = await fetch(`${settings.apiUrl}/sample-gates`);
  if (!response.ok) throw new Error(`The server answered ${response.status}`);
  return response.json();
}

const toGates = ({ gates = {}, experiments = {}, dynamicConfigs = {} }: Answers): Gates => ({
  checkGate: (key) => gates[key] === true,
  getExperiment: (key) => ({ value: experiments[key], name: key, ruleID: '' }),
  getDynamicConfig: (key) => ({
    get: <Value>(name: string, otherwise: Value) => (dynamicConfigs[key]?.[name] as Value | undefined) ?? otherwise,
  }),
});
