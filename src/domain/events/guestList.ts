/** The fewest sold tickets for which the guest list is shown. */
export const GUESTLIST_DISPLAY_THRESHOLD = 6;

/** Until the number of sold tickets is known, the organizer's setting alone decides. */
export const shouldShowGuestList = (isEnabled: boolean, ticketsSold?: number) =>
  isEnabled && (ticketsSold === undefined || ticketsSold >= GUESTLIST_DISPLAY_THRESHOLD);

const GUEST_NAME_REQUIRED = "Please enter the guest's name";

/** The rules for the name of somebody on an event's private list, each with its message. */
export const PRIVATE_GUEST_NAME = {
  required: GUEST_NAME_REQUIRED,
  validate: (name: string) => !!name.trim() || GUEST_NAME_REQUIRED,
  minLength: { value: 3, message: 'Enter a longer name' },
  maxLength: { value: 50, message: 'Enter a shorter name' },
};
