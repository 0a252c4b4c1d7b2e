import { addScreenshotListener } from 'expo-screen-capture';

/** Calls back at each screenshot that the phone reports, until the returned function is called. */
export function onScreenshot(listener: () => void) {
  const subscription = addScreenshotListener(listener);
  return () => subscription.remove();
}
