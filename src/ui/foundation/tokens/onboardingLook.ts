import { Colors } from './colors';

/** Each step that asks for something has two colours of its own. */
export const OnboardingColors = {
  start: { accent: Colors.white, background: Colors.black },
  location: { accent: '#5339B1', background: '#FF9824' },
  notifications: { accent: '#141E33', background: '#E81216' },
  spotify: { accent: '#ffcd7c', background: '#1c44bf' },
  contacts: { accent: '#EE2A2A', background: '#FF9CF6', info: '#D01C1C' },
};

export const OnboardingText = {
  /** On a window of 393 points; narrower ones scale it down. */
  title: { fontSize: 78, lineHeight: 76, letterSpacing: -1.56 },
  description: { fontSize: 20, lineHeight: 24 },
  notification: { fontSize: 14, lineHeight: 16 },
  secondaryButton: { fontSize: 14 },
  dateField: { fontSize: 20 },
};
