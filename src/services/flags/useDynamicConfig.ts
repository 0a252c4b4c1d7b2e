import { useGates } from './StatsigFeatureFlagProvider';

/** A keyed object that the operators of the service can change; absent while disabled or not to be had. */
export function useDynamicConfig({
  dynamicConfigKey,
  enabled = true,
}: {
  dynamicConfigKey: string;
  enabled?: boolean;
}) {
  const gates = useGates();
  return enabled ? gates?.getDynamicConfig(dynamicConfigKey) : undefined;
}
