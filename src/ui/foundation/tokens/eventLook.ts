import { Colors, GlobalColors } from './colors';

/** What an event's page looks like in its two modes, whatever the event's accent. */
export const EventLook = {
  light: {
    textPrimary: '#222222',
    textSecondary: '#333333',
    textTertiary: '#555555', // holds prices, which have to be legible on all three backgrounds
    invertedTextColor: Colors.black,
    backgroundPrimary: '#EEEEEE',
    contrastingGrey: Colors.greyLight,
    backgroundLight: Colors.offWhite,
    backgroundLighter: Colors.systemGray4,
    visualsInputBackground: Colors.systemGray4,
    inputBackground: '#8E8E9330',
  },
  dark: {
    textPrimary: '#EEEEEE',
    textSecondary: '#999999',
    textTertiary: Colors.greyLight,
    invertedTextColor: Colors.white,
    backgroundPrimary: GlobalColors.background,
    contrastingGrey: Colors.backgroundLight,
    backgroundLight: Colors.backgroundBlack,
    backgroundLighter: Colors.systemGray7,
    visualsInputBackground: Colors.systemGray3,
    inputBackground: Colors.systemGray7,
  },
};

/** Type that keeps its size on every screen. */
export const EventTextSize = { title: 30, receipt: 27, line: 17, body: 16, button: 14, note: 13, badge: 10 };

export const LIKED_HEART = '#e83333';

/** The background of an event editor's inputs, before it is made translucent. */
export const EDITOR_INPUT = { light: Colors.systemGray4, dark: '#262626' };

export const EDITOR_RADIO = {
  light: { center: '#E5E5E5', rim: '#E5E5E5', dot: '#171717' },
  dark: { center: 'rgba(255,255,255,0.045)', rim: 'rgba(255,255,255,0.1)', dot: '#FAFAFA' },
};

/** The background of a group of a series' settings. */
export const RECURRENCE_SECTION = '#3a3a3c';
