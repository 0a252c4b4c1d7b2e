/*
 * Shows rows that reveal an action when swiped. The first specimen is a real list: deleting
 * removes the guest from state, and a button restores everybody. The other rows only report their
 * action and stay in place, which shows how the controls behave when the parent doesn't remove
 * them.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ListWrapper } from '@/ui/controls/page-lists/ListWrapper';
import { SwipeAction } from '@/ui/controls/swipe/SwipeAction';
import { SwipeToDelete } from '@/ui/controls/swipe/SwipeToDelete';
import { Button } from '@/ui/foundation/press/Button';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

const Guest = ({ name }: { name: string }) => (
  <View className="h-16 justify-center rounded-xl bg-neutral-900 px-4">
    <Text className="text-white">{name}</Text>
  </View>
);

/**
 * The names are both the React keys and what deletion compares, so they must be unique. This array
 * is the starting state and the one restored later; that works because deletion builds a new array
 * and leaves this one as it was.
 */
const everybody = ['Ada', 'Ben', 'Olivia'];

export function SwipeRows() {
  const report = useReport();
  const [guests, setGuests] = useState(everybody);
  // The Pressable sits inside the swipe control, so a row can be both opened by a press and
  // deleted by a swipe; the report tells which of the two happened. The rows further down have no
  // Pressable and answer to the swipe alone. SwipeAction is the more general form here: colour,
  // revealed element and handler are all passed in, and the full swipe is switched off.
  return (
    <>
      <Specimen name="SwipeToDelete: in a list, with a head in a ListWrapper">
        <ListWrapper>
          <Button variant="outline" onPress={() => setGuests(everybody)}>
            Everybody back
          </Button>
        </ListWrapper>
        {guests.map((guest) => (
          <SwipeToDelete
            key={guest}
            deleteHandler={() => {
              // Deletion is reported first, then the row is dropped from state, which unmounts it.
              // Deleting Ada from the full list leaves Ben and Olivia.
              report('deleted', guest);
              setGuests(guests.filter((other) => other !== guest));
            }}
          >
            <Pressable role="button" onPress={() => report('opened', guest)}>
              <Guest name={guest} />
            </Pressable>
          </SwipeToDelete>
        ))}
      </Specimen>
      <Specimen name="stays; disabled; own text, colour and width">
        <SwipeToDelete deleteHandler={() => report('deleted')}>
          <Guest name="Stays" />
        </SwipeToDelete>
        <SwipeToDelete disabled deleteHandler={() => report('deleted')}>
          <Guest name="Disabled" />
        </SwipeToDelete>
        <SwipeToDelete
          deleteText="Turn off"
          deleteColor={Colors.backgroundPurple}
          maxDeleteWidth={160}
          deleteHandler={() => report('turned off')}
        >
          <Guest name="Turn off" />
        </SwipeToDelete>
      </Specimen>
      <Specimen name="SwipeAction without a full swipe">
        <SwipeAction
          fullSwipeActivation={false}
          color={Colors.success}
          element={<Text className="text-black">Check in</Text>}
          handler={() => report('checked in')}
        >
          <Guest name="Check in" />
        </SwipeAction>
      </Specimen>
    </>
  );
}
