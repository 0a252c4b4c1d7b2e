import { onlineManager } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';

const subscribe = (onChange: () => void) => onlineManager.subscribe(onChange);

/** Follows the device's network. Having one doesn't mean that the server answers. */
export const useIsOnline = () => useSyncExternalStore(subscribe, () => onlineManager.isOnline());
