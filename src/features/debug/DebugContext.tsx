import AsyncStorage from '@react-native-async-storage/async-storage';
import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { useEnvironment } from '@/services/environment';

const KEY = 'debug-config';

type DebugConfig = Record<string, boolean>;

type Debug = {
  isDebugEnabled: boolean;
  config?: DebugConfig | null;
  setConfig?: (config: DebugConfig) => Promise<void>;
};

const DebugContext = createContext<Debug>({ isDebugEnabled: false });

/** The developers' flags of this device. */
export function DebugContextProvider({ children }: PropsWithChildren) {
  const { isProd } = useEnvironment();
  const [config, setHeldConfig] = useState<Debug['config']>({ exposeNotifications: false });

  useEffect(() => {
    AsyncStorage.getItem(KEY)
      .then((stored) => stored && setHeldConfig(JSON.parse(stored)))
      .catch(() => {}); // what can't be read leaves the default
  }, []);

  async function setConfig(next: DebugConfig) {
    await AsyncStorage.setItem(KEY, JSON.stringify(next));
    setHeldConfig(next);
  }

  return <DebugContext value={{ isDebugEnabled: !isProd, config, setConfig }}>{children}</DebugContext>;
}

export const useDebugContext = () => useContext(DebugContext);

export const useDebugConfig = () => useDebugContext().config;

export const useGetDebugSetting = (key: string): boolean | undefined => useDebugConfig()?.[key];

export const useIsDebugEnabled = () => useDebugContext().isDebugEnabled;

export function useSetDebugValue() {
  const { config, setConfig } = useDebugContext();
  if (!setConfig) throw new Error('setConfig must be provided');
  return async (key: string, value: boolean) => {
    if (config) await setConfig({ ...config, [key]: value });
  };
}
