import { Page } from '@/shell/page/Page';
import { AnimatedTabSwitcher } from '@/ui/controls/tab-switcher/AnimatedTabSwitcher';
import { useAnimatedTabSwitcher } from '@/ui/controls/tab-switcher/useAnimatedTabSwitcher';
import { EventsList } from './events/EventsList';

const tabs = [
  { key: 'active', header: 'Upcoming', TabComponent: () => <EventsList eventStatus="active" /> },
  { key: 'past', header: 'Past', TabComponent: () => <EventsList eventStatus="past" /> },
];

/** All events of an organization. */
export function EventsPage() {
  const switcher = useAnimatedTabSwitcher({ tabs });
  return (
    <Page headerTransparent headerTitle={<AnimatedTabSwitcher.Header {...switcher} />}>
      <AnimatedTabSwitcher {...switcher} />
    </Page>
  );
}
