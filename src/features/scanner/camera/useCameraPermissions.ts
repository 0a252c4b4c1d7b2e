import { useEffect, useEffectEvent, useState } from 'react';
import { useCameraPermission } from '@/platform/scanning/camera';

/** Asks for the camera when the screen opens, and again whenever the permission is lost. */
export function useCameraPermissions() {
  const { hasPermission, requestPermission } = useCameraPermission();
  const [wasRefused, setRefused] = useState(false);
  const ask = useEffectEvent(async () => setRefused(!(await requestPermission())));

  useEffect(() => {
    if (!hasPermission) void ask();
  }, [hasPermission]);

  return { hasPermission, isRefused: wasRefused && !hasPermission };
}
