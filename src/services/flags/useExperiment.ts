import type { ExperimentKey } from '@/domain/featureFlags';
import { useGates } from './StatsigFeatureFlagProvider';

/** What the experiment gives to this person: the first value of its object, else whether it is on. */
export function useExperiment({ experimentKey, enabled = true }: { experimentKey: ExperimentKey; enabled?: boolean }) {
  const gates = useGates();
  if (!enabled || !gates) return { value: false, name: '', ruleID: '' };
  const { value, name, ruleID } = gates.getExperiment(experimentKey);
  return { value: reduce(value), name, ruleID };
}

const reduce = (value: unknown): unknown =>
  typeof value === 'object' && value !== null ? Object.values(value)[0] : Boolean(value);
