import { mapTokenValues } from './palettes';
import { palettes, tokens } from './root';

/** The fixed colours of the style-object family. They don't follow the light or dark mode; `THEME` does. */
export const Colors = {
  ...mapTokenValues(tokens.legacyColors),
  ...mapTokenValues(tokens.legacyGradients),
  palettes: mapTokenValues(palettes),
  systemGray: '#8E8E93',
  systemGray2: '#636366',
  systemGray3: '#48484A',
  systemGray4: '#D2D2D7',
  systemGray5: '#2C2C2E',
  systemGray6: '#1C1C1E',
  systemGray7: '#7676803D',
  systemGray8: '#7676803D',
  systemGray9: '#7676803D',
  systemWhite: '#FFFFFF',
};

export const GlobalColors = {
  /** Behind every screen. */
  background: Colors.black,
  /** Raised items: cards, selectable rows, pressable panels. */
  item: Colors.backgroundDarker,
  /** Marks a new feature. */
  newFeature: '#FDFC4B',
  spotify: '#1DB954',
};

/** Stops of linear gradients, in drawing order. */
export const Gradients = {
  sharecut: ['#00CCFF', '#AA00FF'],
  background: Colors.backGroundGradient,
  backgroundPrimary: ['#2C2215', '#443307'],
  backgroundSecondary: ['#15292C', '#074D5C'],
  backgroundTertiary: ['#3c051f', '#401933'],
  backgroundSuccess: ['#031D03', '#19401B'],
  backgroundWarning: ['#3C2205', '#725214'],
  backgroundWhite: ['#212121', '#414141'],
  backgroundLightPurple: ['#310E53', '#56307C'],
  backgroundGrey: ['#3C3C3C', '#5C5C5C'],
  backgroundPink: ['#470A29', '#3F172F'],
  backgroundBlue: ['#112056', '#2D3E79'],
  chipStrip: ['#09090B', '#09090B', 'rgba(9,9,11,0)'],
  placeStrip: [Colors.black, Colors.black, 'rgba(9,9,11,0)'],
  toastError: ['#4D1313', '#151618'],
  toastSuccess: ['#134D1F', '#151816'],
  toastWarning: ['#4D3C13', '#181615'],
  toastInfo: [Colors.grey, Colors.backgroundDark],
  skelton: [Colors.backgroundLight, Colors.backgroundDark],
  lightSkeleton: [Colors.offWhite, Colors.greyLight],
  cardLoading: ['#494D54', '#6E7177', '#494D54'],
  badgeClicks: ['#6799E37A', '#67BEE37A'],
  badgeTickets: ['#F2A2297A', '#E3A3677A'],
  badgeMoney: ['#71E3677A', '#69E3677A'],
  bannerOrange: ['#FFA800', '#FF3D00'],
  bannerBlue: ['#00C2FF', '#00C2FF'],
  bannerYellow: ['#E9A800', '#FC0'],
  vexoGold: ['#EDA800', '#FFD738', '#FFCC00'],
} as const;
