/*
 * Fetches one set of switches from the app's server and gives later callers the same promise,
 * whichever user they ask for. Publishing is part of that shared request, so an answer that
 * arrives after the wait has ended still reaches the screens.
 */
import { settings } from '@/platform/device/settings';
import { settleWithin } from '../settleWithin';
import { type GateSource, type Gates, PATIENCE_MS, type TellUser } from './gates';

type Answers = {
  gates?: Record<string, boolean>;
  experiments?: Record<string, unknown>;
  dynamicConfigs?: Record<string, Record<string, unknown>>;
};

/** Without a Statsig key the switches come from the app's own server, the same for everybody. */
export const startSampleGates: GateSource = async (_user, publish) => {
  let answer: ReturnType<TellUser> | undefined;
  const ask = async () => {
    try {
      publish(toGates(await fetchAnswers()));
      return { success: true };
    } catch (error) {
      // A failure isn't kept: the next tell() fetches again, while calls made during a request
      // share it. The await above ensures that this runs after `answer` was assigned.
      answer = undefined;
      return { success: false, error };
    }
  };
  const tell = () => (answer ??= ask());
  const first = tell().then(({ error }) => {
    if (error) console.warn('[SampleGates] All switches stay off until the server answers:', error);
  });
  await settleWithin(PATIENCE_MS, first);
  return tell;
};

async function fetchAnswers(): Promise<Answers> {
  const response = await fetch(`${settings.apiUrl}/sample-gates`);
  if (response.status === 404) return {}; // another server has none, and won't have any later
  if (!response.ok) throw new Error(`The server answered ${response.status}`);
  return response.json();
}

const toGates = ({ gates = {}, experiments = {}, dynamicConfigs = {} }: Answers): Gates => ({
  checkGate: (key) => gates[key] === true,
  getExperiment: (key) => ({ value: experiments[key], name: key, ruleID: '' }),
  getDynamicConfig: (key) => ({
    // A stored false or 0 is returned as it is; null and undefined give way to `otherwise`.
    get: <Value>(name: string, otherwise: Value) => (dynamicConfigs[key]?.[name] as Value | undefined) ?? otherwise,
  }),
});
