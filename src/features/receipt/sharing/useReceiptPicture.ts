import { useIsFocused } from 'expo-router';
import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import type { View } from 'react-native';
import { onScreenshot } from '@/platform/device/screenshots';
import { captureView } from '@/platform/media/captureView';

/** How long the buttons take to fade out of the picture. */
const SETTLED_MS = 500;

/** Turns the receipt into a picture, when its owner asks for one or takes a screenshot. */
export function useReceiptPicture(receipt: RefObject<View | null>) {
  const [isSharing, setIsSharing] = useState(false);
  const [image, setImage] = useState<string>();

  const stop = () => setIsSharing(false);
  const captureScreen = async () => {
    if (isSharing) return;
    setImage(undefined);
    setIsSharing(true);
    await new Promise((resolve) => setTimeout(resolve, SETTLED_MS));
    await captureView(receipt).then(setImage, stop);
  };

  // A screenshot of the ticket, one screen further on, is none of the receipt.
  const isFocused = useIsFocused();
  const shareScreenshot = useEffectEvent(captureScreen);
  useEffect(() => (isFocused ? onScreenshot(() => void shareScreenshot()) : undefined), [isFocused]);

  return { isSharing, image, captureScreen, stop };
}
