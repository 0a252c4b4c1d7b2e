/*
 * Shows one VexoList in five situations, picked by a row of buttons. The buttons set the name of
 * an entry in a table of props, and that entry is spread over the list's common props. The rows
 * are made up once at module level, so switching back and forth reuses the same people.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { assetUrl } from '@/domain/origins';
import { Row, Stack } from '@/ui/foundation/layout/stacks';
import { VexoList } from '@/ui/foundation/lists/VexoList';
import { HeaderSkeleton, LegacySkeleton } from '@/ui/foundation/media/skeletons';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Button } from '@/ui/foundation/press/Button';
import { Text } from '@/ui/foundation/text/Text';
import { useReport } from '../../report';

/**
 * Ids are the index as a string, which keeps them unique as list keys. Pictures repeat after 60
 * rows, so row 60 has the picture of row 0. The note is repeated one to three times to give rows
 * of uneven height: index 4 gives 1 + 1 = 2 sentences.
 */
const people = Array.from({ length: 500 }, (_, index) => ({
  id: String(index),
  name: `Guest ${index + 1}`,
  avi: assetUrl(`/sample-guests/${index % 60}.jpg`),
  note: 'Came with friends. '.repeat(1 + (index % 3)),
}));

type Person = (typeof people)[number];

/**
 * The transform names 96 by 96, twice the 48 by 48 box that the picture is drawn in.
 */
const Guest = ({ person }: { person: Person }) => (
  <Row className="px-4">
    <VexoImage
      source={{ uri: person.avi }}
      transformOptions={{ width: 96, height: 96 }}
      recyclingKey={person.id}
      style={{ width: 48, height: 48, borderRadius: 24 }}
    />
    <Stack grow gap={0.5}>
      <Text variant="large">{person.name}</Text>
      <Text variant="muted">{person.note}</Text>
    </Stack>
  </Row>
);

/**
 * Keeps the padding and the round 48 box of Guest, so the two line up.
 */
const GuestSkeleton = () => (
  <Row className="px-4">
    <LegacySkeleton width={48} height={48} borderRadius={24} />
    <HeaderSkeleton variant="h5" />
  </Row>
);

/**
 * Resolves after 1.2 seconds and never rejects; the failing state adds its own rejection behind
 * it.
 */
const wait = () => new Promise((done) => setTimeout(done, 1200));

/**
 * The keys serve as button labels and as the type of the chosen state. An entry wins over the
 * props written before it on the list, so failing swaps in its own refresh, which rejects after
 * the wait and doesn't report.
 */
const states = {
  '500 rows': { data: people },
  loading: { data: [], loading: true },
  empty: { data: [] },
  'a few': { data: people.slice(0, 3) },
  failing: { data: people, refresh: () => wait().then(() => Promise.reject(new Error('No network'))) },
} as const;

export function Lists() {
  const report = useReport();
  const [state, setState] = useState<keyof typeof states>('500 rows');
  // The key on the list mounts a new one for each state, so scroll position and other internal
  // state don't leak from one case into the next.
  return (
    <View style={{ height: 700 }}>
      <Row wrap gap={2} className="p-4">
        {(Object.keys(states) as (keyof typeof states)[]).map((name) => (
          <Button key={name} size="sm" variant={name === state ? 'default' : 'outline'} onPress={() => setState(name)}>
            <Text>{name}</Text>
          </Button>
        ))}
      </Row>
      <VexoList<Person>
        key={state}
        gap={16}
        renderItem={({ item }) => <Guest person={item} />}
        keyExtractor={(person) => person.id}
        SkeletonComponent={<GuestSkeleton />}
        EmptyComponent={<Text className="p-4 text-center">Nobody here yet</Text>}
        ListFooterComponent={<Text className="p-4 text-center text-muted-foreground">That was everybody</Text>}
        onEndReached={() => report('onEndReached')}
        refresh={() => {
          report('refresh');
          return wait();
        }}
        {...states[state]}
      />
    </View>
  );
}
