import AsyncStorage from '@react-native-async-storage/async-storage';
import { useEffect } from 'react';
import { FeatureFlag } from '@/domain/featureFlags';
import { DAY_MS } from '@/domain/units';
import { readCurrentPosition, readLocationPermission } from '@/platform/device/location';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { useSession } from '@/services/session/SessionContext';

/** The time of the device's last report, whoever signs in. */
const LAST_REPORT_KEY = 'last_location_update_timestamp';
const MIN_INTERVAL_MS = DAY_MS;

type Report = (position: RouterInputs['accounts']['updateLastKnownLocation']) => Promise<unknown>;

async function trackLocation(report: Report) {
  if (!(await readLocationPermission()).granted) return;
  const lastReport = Number.parseInt((await AsyncStorage.getItem(LAST_REPORT_KEY)) ?? '', 10);
  const passedMs = Date.now() - lastReport;
  // Below 0 the clock was wrong when it reported.
  if (passedMs >= 0 && passedMs < MIN_INTERVAL_MS) return;
  const position = await readCurrentPosition().catch((error) => console.error('Error getting current position', error));
  await report(position ? { deviceLatitude: position.latitude, deviceLongitude: position.longitude } : undefined);
  await AsyncStorage.setItem(LAST_REPORT_KEY, String(Date.now()));
}

const useUpdateLastKnownLocation = () =>
  useWrite(trpc.accounts.updateLastKnownLocation.mutationOptions(), { changes: 'nothing' });

/** Tells the server once a day where an account's device is. It never asks for the permission. */
export function useTrackUserLocation(enabled?: boolean) {
  const { value: isGateOn } = useFeatureGate({ featureFlagKey: FeatureFlag.USER_LOCATION_TRACKING });
  const { isAccountSession } = useSession();
  const { mutateAsync: report } = useUpdateLastKnownLocation();
  const isOn = (enabled ?? isGateOn) && isAccountSession;

  useEffect(() => {
    // A report that fails is tried again the next time.
    if (isOn) trackLocation(report).catch(() => {});
  }, [isOn, report]);
}
