import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { useSession } from '@/services/session/SessionContext';
import type { MixpanelEvent } from '@/services/telemetry/useMixpanel';

export function useGenerateCreateEventMixpanelParamsFromForm() {
  const { isAccountSession } = useSession();
  return {
    generateCreateEventMixpanelEventParams: (getValues: () => EventVisualsFormValues) =>
      pressOfSave(getValues, isAccountSession),
  };
}

const pressOfSave = (getValues: () => EventVisualsFormValues, authedIn: boolean): MixpanelEvent => ({
  eventName: 'Mobile- Create Event Clicked- Create Event',
  // The button isn't drawn anew at every key, so it reads these when it is pressed.
  get mixpanelEventParams() {
    return describeForm(getValues(), authedIn);
  },
});

const describeForm = (values: EventVisualsFormValues, authedIn: boolean) => ({
  hasFlyer: !!values.flyer,
  eventName: !!values.name,
  startTimeExists: !!values.startUtc,
  endTimeExists: !!values.endUtc,
  locationExists: !!values.venue?.name,
  addressExists: !!values.venue?.address,
  eventCategory: `${values.parentCategory} - ${values.subCategory}`,
  authedIn,
  spotifySongExists: !!values.song?.link,
  shortDescriptionExists: !!values.shortDescription,
  guestlistEnabled: !!values.guestlistEnabled,
  guestlistAmountEnabled: !!values.attendanceDisplayDisabled,
  marketplaceEnabled: !!values.displayOnThirdPartySites,
  numberOfTickets: values.tickets?.length,
  paidEvent: !!values.tickets?.some(({ price }) => price !== 0),
  photoGalleryAdded: !!values.venue?.images?.length,
  youtubeSectionAdded: !!values.youtubeLink,
  lineUpSectionAdded: !!values.lineup?.length,
  textSectionAdded: !!values.description,
  passwordEnabled: !!values.password,
  endTimeVisible: !!values.displayEndTime,
  lightmode: !!values.lightmode,
});
