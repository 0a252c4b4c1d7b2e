import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { QueryChoices } from '@/services/api/queryChoices';
import { trpc } from '@/services/api/trpc';
import { useIsAppActiveAndFocused } from '@/shell/navigation/useIsAppActiveAndFocused';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, normalize, Spacing } from '@/ui/foundation/tokens/measures';

const POLL_MS = 500;

const useCheckMultiSessionEventProvisioningStatus = (input: { groupId: string; id: string }, options?: QueryChoices) =>
  useQuery(trpc.multiSessionEvents.checkMultisessionEventProvisioningStatus.queryOptions(input, options));

type Props = { mseId: string; groupId: string; isOpen: boolean; onDone: () => void };

/** Covers a new series until the server has made all its dates. */
export function MultiSessionCreatingEventsProgress({ mseId, groupId, isOpen, onDone }: Props) {
  const refetchInterval = useIsAppActiveAndFocused() && POLL_MS;
  const isCompleted = useCheckMultiSessionEventProvisioningStatus({ groupId, id: mseId }, { refetchInterval }).data
    ?.completed;

  const done = useEffectEvent(onDone);
  useEffect(() => {
    if (isCompleted) done();
  }, [isCompleted]);

  if (!isOpen) return null;
  return (
    <View style={styles.layer}>
      <View role="status" style={styles.box}>
        <ActivityIndicator size="large" color={Colors.white} />
        <Paragraph variants="center">Creating your events...</Paragraph>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: toRGBA(Colors.black, 0.6),
  },
  box: {
    width: normalize(180),
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XL,
    padding: Spacing.XL,
    borderRadius: BorderRadius.L,
    backgroundColor: Colors.backgroundMedium,
  },
});
