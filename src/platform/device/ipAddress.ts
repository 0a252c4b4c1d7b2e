export { getIpAddressAsync as getIpAddress } from 'expo-network';
