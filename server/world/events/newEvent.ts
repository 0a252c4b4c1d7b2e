import { DEFAULT_ACCENT_COLOR, DEFAULT_EVENT_PAGE_TITLE_FONT, DEFAULT_LINEUP_SECTION_TITLE } from '@/domain';
import { STANDARD_FEES } from './prices';
import type { Event } from './records';

/** An event without its place in the world. */
export type EventDetails = Omit<Event, '_id' | 'groupId' | 'url' | 'hexUrl' | 'status'>;

export const blankEvent = (timezone: string): EventDetails => ({
  name: '',
  startUtc: '',
  endUtc: '',
  shortDescription: null,
  description: null,
  timezone,
  displayEndTime: true,
  venue: null,
  location: null,
  isLocationHiddenUntilEventDate: false,
  flyer: '',
  flyerBlurHash: '',
  setFlyerToCover: false,
  accentColor: DEFAULT_ACCENT_COLOR,
  applyAccentColorToBackground: false,
  lightmode: false,
  eventTitleFont: DEFAULT_EVENT_PAGE_TITLE_FONT,
  youtubeLink: null,
  song: null,
  performanceCategory: DEFAULT_LINEUP_SECTION_TITLE,
  lineup: [],
  passwordEnabled: false,
  password: '',
  isRSVPEvent: false,
  isApprovalOnlyRSVPEvent: false,
  guestlistEnabled: true,
  attendanceDisplayDisabled: false,
  enableEventActivity: false,
  displayOnThirdPartySites: true,
  displayGroupName: null,
  displayGroupImage: null,
  questions: [],
  fees: STANDARD_FEES,
  salesTaxPercent: 0,
  paymentPlansEnabled: false,
  affirmEnabled: false,
  parentCategory: 'Nightlife',
  subCategory: 'Party',
});
