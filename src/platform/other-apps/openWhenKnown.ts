import { Linking } from 'react-native';

/** Hands an address that is still being asked for to the system. Call it during the press. */
export async function openWhenKnown(address: Promise<string>): Promise<void> {
  await Linking.openURL(await address);
}
