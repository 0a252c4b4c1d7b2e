/** One analytics event; its name is sent exactly as written, blanks included. */
export type MixpanelEvent = { eventName: string; mixpanelEventParams?: Record<string, unknown> };

export function useMixpanel() {
  const trackEvent = async (_event: MixpanelEvent): Promise<void> => {};
  return { trackEvent };
}

/** While the calling screen is open, each screenshot of it is counted. */
export function useTrackScreenshotMixpanelEvent(_location: string, _enabled = true) {}
