import { Refusal } from '../refusal';
import type { World } from '../world';
import type { ScannerPin } from './records';

export function findScannerPin(world: World, pincode: string): ScannerPin {
  const typed = pincode.trim().toUpperCase();
  for (const pin of world.scannerPins.values()) if (pin.pin === typed) return pin;
  throw new Refusal('NOT_FOUND', "That code doesn't open any event.");
}
