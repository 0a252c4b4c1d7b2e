export const DEFAULT_EVENT_PAGE_TITLE_FONT = 'NHGDisplay-Bold';

/** The fonts that organizers can pick for an event's title. */
export const SelectableCustomEventPageFonts = [
  DEFAULT_EVENT_PAGE_TITLE_FONT,
  'Cormorant',
  'Unbounded',
  'Audiowide',
  'Tagesschrift',
  'Raleway',
  'Space Mono',
  'Caprasimo',
  'Metal Mania',
] as const;

/** Fonts that are no longer offered, but that events still have. */
export const LegacyCustomEventPageFonts = [
  'Arimo',
  'Barlow',
  'Bitter',
  'Dosis',
  'Fira',
  'Heebo',
  'Hind',
  'Ibm',
  'Inconsolata',
  'Inter',
  'Josefin',
  'Kanit',
  'Karla',
  'Lato',
  'Libre',
  'Lora',
  'Manrope',
  'Merriweather',
  'Montserrat',
  'Mukta',
  'Mulish',
  'Nanum',
  'Noto',
  'Nunito',
  'Open',
  'Oswald',
  'Poppins',
  'Pt',
  'Quicksand',
  'Roboto',
  'Rubik',
  'Titillium',
  'Ubuntu',
  'Work',
] as const;

export const CustomEventPageFonts = [...SelectableCustomEventPageFonts, ...LegacyCustomEventPageFonts] as const;

export const AppFonts = [
  'NHGDisplay-Bold',
  'NHGText-Roman',
  'NHGText-Italic',
  'NHGText-Medium',
  'NHGText-MediumItalic',
  'NHGText-Bold',
  'NHGText-BoldItalic',
  'NHGDisplay-Roman',
  'NHGDisplay-Light',
  'NHGDisplay-Medium',
  'NHGDisplay-Black',
  'IBMPlexMono-Regular',
  'Bebas-Neue',
  'Akira-Expanded',
  'Inter',
  'Inter-Bold',
  'Inter-Italic',
  'Inter-Light',
] as const;

export const VexoFonts = [...AppFonts, ...CustomEventPageFonts] as const;

type SelectableCustomEventPageFont = (typeof SelectableCustomEventPageFonts)[number];
export type CustomEventPageFont = (typeof CustomEventPageFonts)[number];

export const isValidCustomEventTitleFont = (font: unknown): font is CustomEventPageFont =>
  (CustomEventPageFonts as readonly unknown[]).includes(font);

export const isSelectableCustomEventTitleFont = (font: unknown): font is SelectableCustomEventPageFont =>
  (SelectableCustomEventPageFonts as readonly unknown[]).includes(font);
