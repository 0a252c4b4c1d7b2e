import { z } from 'zod';

/** The sub-categories of each parent category. */
export const EventCategoryOptions = {
  Festival: ['Festival', 'Food & Drink Festivals', 'Pre-party'],
  Nightlife: ['Party', 'Birthday', 'Concert', 'Holiday Party'],
  Individual: ['Party', 'Holiday Party', 'Birthday Party'],
  Cruise: ['Party', 'Concert'],
  'Business / Brand': [
    'Holiday Party',
    'Networking / Meeting',
    'Conference',
    'Party',
    'Crypto / Blockchain',
    'Dating',
    'Pop-up',
  ],
  'High School': ['Party', 'Gala / Dance', 'Holiday Party', 'Reunion', 'Fundraiser', 'Graduation'],
  'Artist / Record Label': ['Party', 'Release Party', 'Concert'],
  Comedy: ['Standup'],
  'Fashion / Art': ['Art Gallery / Show'],
  College: [
    'Party',
    'Greek Life Party',
    'Holiday Party',
    'Gala / Dance',
    'Music Festival',
    'Fundraiser',
    'Reunion',
    'Graduation',
  ],
  'Venue Owner': ['Party', 'Concert', 'Holiday Party'],
  'Health / Sports': ['Game / Competition', 'Class', 'Cooking'],
  'Social / Community Org.': ['Networking / Meeting', 'Fundraiser', 'Dating', 'Nonprofit'],
} as const;
export type EventParentCategory = keyof typeof EventCategoryOptions;
export type EventSubCategory = (typeof EventCategoryOptions)[EventParentCategory][number];

export const eventParentCategory = Object.keys(EventCategoryOptions) as EventParentCategory[];

export const eventCategorySchema = z
  .object({ parentCategory: z.enum(eventParentCategory), subCategory: z.string() })
  .refine(
    ({ parentCategory, subCategory }) =>
      (EventCategoryOptions[parentCategory] as readonly string[]).includes(subCategory),
    { path: ['subCategory'], message: 'Not a sub-category of this category' },
  );
