import { captureException } from '@/services/telemetry/sentry';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';

export type Permission = { granted: boolean; canAskAgain: boolean };

interface Options {
  /** Absent until the device has answered. */
  permission?: Permission;
  askText: string;
  ask: () => Promise<unknown>;
  openSettings: () => Promise<unknown>;
  /** Called after the answer, whatever it is. */
  onDone: () => void;
}

/** The main button of a step that asks for a permission of the device. */
export function usePermissionButton({ permission, askText, ask, openSettings, onDone }: Options) {
  const { run } = useOneAtATime();

  if (permission?.granted) return { primaryButtonText: 'Continue', onPressPrimaryButton: onDone };
  if (permission && !permission.canAskAgain) {
    return {
      primaryButtonText: 'Open settings',
      onPressPrimaryButton() {
        openSettings().catch(() => {});
        onDone();
      },
    };
  }
  return {
    primaryButtonText: askText,
    onPressPrimaryButton: () => void run(() => ask().catch(captureException).then(onDone)),
  };
}
