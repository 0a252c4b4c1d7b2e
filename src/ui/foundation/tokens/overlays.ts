/** How a phone draws the alerts of a dark app, for the browser, which has none. */
export const SYSTEM_ALERT = {
  backdrop: 'rgba(0, 0, 0, 0.48)',
  panel: '#262628',
  pressed: '#3A3A3D',
  line: 'rgba(84, 84, 88, 0.65)',
  text: '#FFFFFF',
  action: '#409CFF',
  destructive: '#FF6961',
};

// Machines without a phone's or a desk's own face take ours rather than the browser's last resort.
const fontFamily = "-apple-system, BlinkMacSystemFont, 'Segoe UI', Roboto, 'NHGText-Roman', system-ui, sans-serif";

export const SYSTEM_ALERT_TEXT = {
  title: { fontFamily, fontSize: 17, lineHeight: 22, fontWeight: '600' },
  message: { fontFamily, fontSize: 13, lineHeight: 18 },
  button: { fontFamily, fontSize: 17, lineHeight: 22 },
} as const;

/** The small bar at the top of a sheet. */
export const SHEET_HANDLE = { light: '#D4D4D8', dark: '#A1A1AA' };

/** Quiet words of the modal sheet's header. */
export const MODAL_HEADER_ACTION = '#838393';
