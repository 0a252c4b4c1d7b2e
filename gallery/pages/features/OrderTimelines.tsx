/*
 * Shows the order timeline in one of several states, picked with the buttons above it. The sample
 * orders are built once at load, and the states are slices of them plus the props that differ. The
 * chosen state's props are spread over the defaults, and the list is remounted on each change.
 */
import { addDays, formatISO } from 'date-fns';
import { useState } from 'react';
import { View } from 'react-native';
import { TimelineOrdersList } from '@/features/orders/timeline/TimelineOrdersList';
import { Row } from '@/ui/foundation/layout/stacks';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { Button } from '@/ui/foundation/press/Button';
import { Text } from '@/ui/foundation/text/Text';
import { ScopedTheme } from '@/ui/foundation/tokens/ThemeProvider';
import { flyerNames, orderFor, orderStates } from '../../orders';
import { useReport } from '../../report';

/**
 * Months count from zero, so 2 is March; the time is 21:00 local.
 */
const firstDay = new Date(2026, 2, 7, 21);
/**
 * Three orders share a day and the days are two apart: indexes 0 to 2 fall on day 0, 3 to 5 on day
 * 2, and 499 on day 332. The first five take on special states; _id and startUtc come after that
 * spread, so ids stay unique and dates stay in order.
 */
const orders = Array.from({ length: 500 }, (_, index) =>
  orderFor(flyerNames[index % flyerNames.length], {
    ...(index < 5 && Object.values(orderStates)[index]),
    _id: String(index),
    startUtc: formatISO(addDays(firstDay, Math.floor(index / 3) * 2)),
  }),
);

const states = {
  '500 rows': { orders },
  'one day': { orders: orders.slice(0, 2) },
  past: {
    orders: orders.slice(0, 40),
    reverseChronological: true,
    overridingOrderCardProps: { solidBackgroundColorClassName: 'bg-primary-foreground', topRowBorder: true },
  },
  'next page loading': { orders: orders.slice(0, 4), isFetchingNextPage: true },
  loading: { isLoading: true },
  empty: { orders: [] },
};

/**
 * Resolves after 1200 ms without fetching, long enough to see the refresh indicator.
 */
const wait = () => new Promise((done) => setTimeout(done, 1200));

export function OrderTimelines() {
  const report = useReport();
  const { width } = useDimensions();
  // Also the list's key, so a switch discards its scroll position and inner state.
  const [state, setState] = useState<keyof typeof states>('500 rows');
  return (
    <View style={{ height: 740 }}>
      <Row wrap gap={2} className="p-2">
        {(Object.keys(states) as (keyof typeof states)[]).map((name) => (
          <Button key={name} size="sm" variant={name === state ? 'default' : 'outline'} onPress={() => setState(name)}>
            <Text>{name}</Text>
          </Button>
        ))}
      </Row>
      <ScopedTheme theme="dark">
        <View className="flex-1 bg-black px-[7px]">
          <TimelineOrdersList
            key={state}
            isLoading={false}
            isFetchingNextPage={false}
            hasNextPage={false}
            fetchNextPage={() => report('fetchNextPage')}
            refetch={wait}
            screenWidth={width}
            topInset={0}
            onOpenOrder={({ name }) => report('onOpenOrder', name)}
            {...states[state]}
          />
        </View>
      </ScopedTheme>
    </View>
  );
}
