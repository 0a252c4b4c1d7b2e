import { getIpAddressAsync } from 'expo-network';

export const getIpAddress = (): Promise<string | undefined> => getIpAddressAsync();
