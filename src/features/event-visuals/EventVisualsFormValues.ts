import type { Control } from 'react-hook-form';
import type { LineupAct } from '@/domain/events/lineupChanges';
import type { EventRecurrence } from '@/domain/events/recurrence/schema';
import type { CustomEventPageFont } from '@/domain/events/titleFonts';
import type { EditorTicket } from '@/domain/tickets/ticketSchema';

export interface EventSong {
  name: string;
  artist: string;
  /** Empty for a song without one. */
  albumCover: string;
  previewLink: string;
  link: string;
}

/** What the editor's controls bind to by name. Instants are ISO texts; null says that something was removed. */
export interface EventVisualsFormValues {
  _id: string;
  groupId?: string;
  name?: string;
  flyer?: string;
  eventTitleFont?: CustomEventPageFont;
  /** The colour after its adjustment for contrast, not as it was picked. */
  accentColor?: string;
  lightmode?: boolean;
  startUtc?: string;
  endUtc?: string;
  displayEndTime?: boolean;
  timezone?: string;
  recurrence?: EventRecurrence | null;
  venue?: { name: string; address: string; googlePlaceId?: string; images?: string[] };
  location?: { type: 'Point'; coordinates: [longitude: number, latitude: number] };
  isLocationHiddenUntilEventDate?: boolean;
  shortDescription?: string | null;
  description?: string | null;
  displayOnThirdPartySites?: boolean;
  passwordEnabled?: boolean;
  password?: string;
  enableEventActivity?: boolean;
  activityFeedDisableInteractivity?: boolean;
  song?: EventSong | null;
  guestlistEnabled?: boolean;
  attendanceDisplayDisabled?: boolean;
  lineup?: LineupAct[] | null;
  /** The title over the lineup. */
  performanceCategory?: string;
  youtubeLink?: string | null;
  tickets?: EditorTicket[];
  displayGroupName?: string | null;
  displayGroupImage?: string | null;
  parentCategory?: string;
  subCategory?: string;
}

export type EventVisualsControl = Control<EventVisualsFormValues>;
