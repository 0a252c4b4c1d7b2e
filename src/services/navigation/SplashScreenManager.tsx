import * as SplashScreen from 'expo-splash-screen';
import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { Platform } from 'react-native';

const STILLNESS_MS = 1000;
const ANDROID_12 = 31;

export const splashOptions = { duration: 500, fade: true };

type SplashScreenManager = {
  registerTask: (name: string) => void;
  markTaskComplete: (name: string) => void;
  isTaskComplete: (name: string) => boolean;
  areAllTasksComplete: boolean;
  pendingTasks: readonly string[];
};

const SplashScreenManagerContext = createContext<SplashScreenManager | null>(null);

/** Keeps the splash screen up until the tasks of the start are done, or until nothing has moved for a second. */
export function SplashScreenManagerProvider({ children }: PropsWithChildren) {
  const [registered, setRegistered] = useState<readonly string[]>([]);
  const [completed, setCompleted] = useState<readonly string[]>([]);
  const [isHidden, setIsHidden] = useState(false);

  const pendingTasks = registered.filter((name) => !completed.includes(name));
  const areAllTasksComplete = registered.length > 0 && pendingTasks.length === 0;

  const registerTask = (name: string) => setRegistered((names) => withName(names, name));
  function markTaskComplete(name: string) {
    registerTask(name);
    setCompleted((names) => withName(names, name));
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: the second starts anew with each change of the tasks
  useEffect(() => {
    if (isHidden) return;
    const hide = (failure: string) => {
      setIsHidden(true);
      // Android 12 and 13 forget them when the app is left while it starts, and would then keep the screen for ever. An
      // older one lays another screen over the app at each call.
      if (Platform.OS === 'android' && Number(Platform.Version) >= ANDROID_12) SplashScreen.setOptions(splashOptions);
      SplashScreen.hideAsync().catch((error) => console.warn(`[SplashScreenManager] ${failure}`, error));
    };
    if (areAllTasksComplete) return hide('hideAsync failed:');
    const timer = setTimeout(() => {
      console.warn('[SplashScreenManager] Hiding splash screen due to 1-second timeout. Pending tasks:', pendingTasks);
      hide('hideAsync failed on timeout:');
    }, STILLNESS_MS);
    return () => clearTimeout(timer);
  }, [registered, completed, isHidden]);

  return (
    <SplashScreenManagerContext
      value={{
        registerTask,
        markTaskComplete,
        isTaskComplete: (name) => completed.includes(name),
        areAllTasksComplete,
        pendingTasks,
      }}
    >
      {children}
    </SplashScreenManagerContext>
  );
}

const withName = (names: readonly string[], name: string) => (names.includes(name) ? names : [...names, name]);

export function useSplashScreenManager() {
  const manager = useContext(SplashScreenManagerContext);
  if (!manager) throw new Error('SplashScreenManagerContext must be provided');
  return manager;
}

export function useRegisterSplashScreenTask(name: string) {
  const { registerTask } = useSplashScreenManager();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each name
  useEffect(() => registerTask(name), [name]);
}
