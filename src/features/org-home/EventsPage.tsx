import { TabbedPage } from '@/features/org-look/TabbedPage';
import { EventsList } from './events/EventsList';

const tabs = [
  { key: 'active', header: 'Upcoming', TabComponent: () => <EventsList eventStatus="active" /> },
  { key: 'past', header: 'Past', TabComponent: () => <EventsList eventStatus="past" /> },
];

/** All events of an organization. */
export const EventsPage = () => <TabbedPage tabs={tabs} />;
