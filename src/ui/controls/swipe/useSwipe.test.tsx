import { act, render } from '@testing-library/react-native';
import { View } from 'react-native';
import { GestureDetector, State } from 'react-native-gesture-handler';
import { fireGestureHandler } from 'react-native-gesture-handler/jest-utils';
import { useSwipe } from './useSwipe';

const WIDTH = 390;
const handler = jest.fn();
let swipe: ReturnType<typeof useSwipe>;

function Row({ width = WIDTH, ...options }: Partial<Parameters<typeof useSwipe>[0]> & { width?: number }) {
  swipe = useSwipe({ handler, maxWidth: 100, disabled: false, fullSwipeActivation: true, ...options });
  swipe.childrenWidth.set(width);
  return (
    <GestureDetector gesture={swipe.pan}>
      <View />
    </GestureDetector>
  );
}

type Move = [translationX: number, velocityX?: number];

const drag = (moves: Move[], end: State = State.END) =>
  act(async () => {
    const events = moves.map(([translationX, velocityX = 0]) => ({ translationX, velocityX }));
    const last = events[events.length - 1];
    fireGestureHandler(swipe.pan, [
      { state: State.BEGAN },
      { state: State.ACTIVE },
      ...events.map((event) => ({ ...event, state: State.ACTIVE })),
      { ...last, state: end },
    ]);
  });

beforeEach(() => jest.clearAllMocks());

test.each<[string, Move[], object, number]>([
  ['up to the threshold', [[-240]], {}, 0],
  ['past it', [[-241]], {}, 1],
  ['to the right', [[300]], {}, 0],
  ['past it and flicked back', [[-300], [-20, 500]], {}, 0],
  ['past it and slowly back', [[-300], [-20, 90]], {}, 1],
  ['past it, with a pane only', [[-300]], { fullSwipeActivation: false }, 0],
  ['a little on a narrow row', [[-5]], { width: 140 }, 1],
  ['on a row not laid out yet', [[-300]], { width: 0 }, 0],
])('a drag %s runs the action as often as it should', async (_, moves, options, times) => {
  render(<Row {...options} />);
  await drag(moves);
  expect(handler).toHaveBeenCalledTimes(times);
});

test('a drag that is taken away never acts, nor does the next short one', async () => {
  render(<Row />);
  await drag([[-300]], State.CANCELLED);
  await drag([[-20]]);
  expect(handler).not.toHaveBeenCalled();
});
