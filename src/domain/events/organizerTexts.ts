export const GROSS_PRICE_INPUT_LABEL = 'Gross Price';
export const GROSS_PRICE_DESCRIPTION_TEXT =
  'This is what you will gross from a sale of the ticket, including custom fees.';
export const TOTAL_PRICE_INPUT_LABEL = 'Display Price';
export const TOTAL_PRICE_DESCRIPTION_TEXT =
  'This is what the customer will see on the event page and the total they will pay including custom fees and the Vexo processing fee.';
export const FREE_TICKET_LABEL = 'Make this a free ticket';
export const FREE_TICKET_TOOLTIP_TEXT = 'When enabled, this ticket will be free and pricing fields will be hidden.';
export const FREE_TICKET_DESCRIPTION_TEXT = 'This ticket is free - customers will not be charged.';

export const EVENT_SETTINGS_UI = {
  EVENT_ACTIVITY: {
    LABEL: 'Enable Event Activity',
    TOOLTIP:
      'Show an activity feed on your event page in the app so attendees can see updates and post public comments',
  },
  EVENT_ACTIVITY_SOCIAL_FEED: {
    LABEL: 'Social feed',
    TOOLTIP: 'Organizers and attendees can post, reply, and react in the activity feed.',
  },
  EVENT_ACTIVITY_UPDATES_ONLY: {
    LABEL: 'Updates only',
    TOOLTIP: "Only organizers can post updates. Attendees can't comment or react.",
  },
  SHOW_ON_EXPLORE: {
    LABEL: 'Show on Explore',
    TOOLTIP: 'This lists your event publicly on the Vexo Explore Page for increased visibility and sales',
  },
  PASSWORD_PROTECTED: {
    LABEL: 'Password Protected Event',
    TOOLTIP: 'Attendees will need a password to access the event page',
  },
} as const;
