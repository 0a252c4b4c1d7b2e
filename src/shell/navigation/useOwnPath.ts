import { useRoutePath } from 'expo-router';

/** The address of the screen itself, whatever lies on top of it. */
export const useOwnPath = () => useRoutePath()?.split('?')[0] ?? '';
