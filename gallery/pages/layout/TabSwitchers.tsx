/*
 * Shows two animated tab switchers, one whose set of tabs changes while it is mounted and one that
 * starts on its last tab. Each hook call yields one bundle of props, which is spread into both the
 * header and the body. The two parts must get the same bundle, or the header would no longer
 * belong to the pages below it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AnimatedTabSwitcher } from '@/ui/controls/tab-switcher/AnimatedTabSwitcher';
import { useAnimatedTabSwitcher } from '@/ui/controls/tab-switcher/useAnimatedTabSwitcher';
import { VexoList } from '@/ui/foundation/lists/VexoList';
import { Button } from '@/ui/foundation/press/Button';
import { Text } from '@/ui/foundation/text/Text';
import { Specimen } from '../../Specimen';

const Rows = ({ title }: { title: string }) => (
  <VexoList
    data={Array.from({ length: 20 }, (_, index) => `${title} ${index + 1}`)}
    renderItem={({ item }) => <Text className="rounded-lg bg-secondary p-3">{item}</Text>}
  />
);

/**
 * Defined outside the component so that each TabComponent keeps its identity between renders. A
 * function created during render would be a new component type each time, and React would remount
 * its list.
 */
const upcoming = { key: 'upcoming', header: 'Upcoming', TabComponent: () => <Rows title="Upcoming" /> };
const waitlist = { key: 'waitlist', header: 'Waitlist', TabComponent: () => <Rows title="Waitlist" /> };
const past = { key: 'past', header: 'Past', TabComponent: () => <Rows title="Past" /> };

export function TabSwitchers() {
  const [hasWaitlist, setWaitlist] = useState(false);
  // The extra tab goes in the middle, so Past moves from index 1 to index 2 and back again, while
  // its key stays the same.
  const two = useAnimatedTabSwitcher({ tabs: hasWaitlist ? [upcoming, waitlist, past] : [upcoming, past] });
  // The initial tab is named by key, not by position.
  const three = useAnimatedTabSwitcher({ tabs: [upcoming, waitlist, past], initialTab: 'past' });
  return (
    <>
      <Specimen name="two tabs, a third comes later">
        <View className="items-center rounded-2xl bg-neutral-900 p-3">
          <AnimatedTabSwitcher.Header {...two} />
        </View>
        <View style={{ height: 260 }}>
          <AnimatedTabSwitcher {...two} containerStyle={{ paddingHorizontal: 7 }} />
        </View>
        <Button size="sm" variant="outline" onPress={() => setWaitlist(!hasWaitlist)}>
          <Text>Waitlist</Text>
        </Button>
      </Specimen>
      <Specimen name="three tabs, 270 wide, begins on the last">
        <View className="items-center rounded-2xl bg-neutral-900 p-3">
          <AnimatedTabSwitcher.Header {...three} width={270} />
        </View>
        <View style={{ height: 160 }}>
          <AnimatedTabSwitcher {...three} containerStyle={{ paddingHorizontal: 7 }} />
        </View>
      </Specimen>
    </>
  );
}
