import { saysTheSame } from '@/domain/objects';
import { type ShownAhead, settle, showAhead } from '@/services/api/shownAhead';
import { queryClient, type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useToast } from '@/ui/foundation/overlays/Toast';
import type { OptInRecord } from '../optInRecords';

type Read = { data: OptInRecord[] };
type Choices = { [kind: string]: unknown };
type Change = { id: string; optIns: object };
type AccountRecord = RouterInputs['optIns']['updateAccountOptIn'];

const reads = trpc.optIns.getAccountOptIns.queryFilter();

const changeOfRecord = {
  changes: 'optInsChanged',
  thing: ({ id }: Change) => id,
} as const;

export function useChangeOptIns() {
  const { showFailure } = useToast();
  const steps = useOptimisticChange();
  const group = useWrite(trpc.optIns.updateGroupOptIn.mutationOptions(steps), changeOfRecord);
  const account = useWrite(trpc.optIns.updateAccountOptIn.mutationOptions(steps), changeOfRecord);
  const creation = useWrite(
    trpc.optIns.createGroupOptIn.mutationOptions({ onSettled: (_result, error) => void (error && showFailure(error)) }),
    { changes: 'optInsChanged', endsWhenShown: true },
  );

  /** Sends only the kinds of texts that were changed here: the others may have been changed on another phone. */
  const changed = (record: AccountRecord) => ({
    ...record,
    optIns: newChoices(record.optIns, findRecord(record.id)),
  });

  return {
    updateGroupOptIn: group.mutate,
    updateGroupOptInAsync: group.mutateAsync,
    updateAccountOptIns: (record: AccountRecord) => account.mutate(changed(record)),
    updateAccountOptInsAsync: (record: AccountRecord) => account.mutateAsync(changed(record)),
    createGroupOptIn: creation.mutate,
    createGroupOptInAsync: creation.mutateAsync,
    /** True until the new record has been read. */
    isCreatingGroupOptIn: creation.isPending,
  };
}

/** A changed answer shows at once, and goes back when the server refuses it. */
function useOptimisticChange() {
  const { showFailure } = useToast();
  return {
    onMutate: async (change: Change) => {
      await queryClient.cancelQueries(reads);
      const choices = Object.entries(findRecord(change.id)?.optIns ?? {});
      const changed = choices.filter(([kind]) => kind in change.optIns);
      show(change);
      return showAhead(change.id, Object.fromEntries(changed));
    },
    // A refused session must reach the app's own handling, which `onError` would replace.
    onSettled: (_result: unknown, error: { message: string } | null, { id }: Change, shown?: ShownAhead) => {
      if (!error) return;
      showFailure(error);
      show({ id, optIns: settle(shown) });
    },
  };
}

/** The choices in `optIns` that differ from those of the record. */
const newChoices = (optIns: object, record?: { optIns: object }) =>
  Object.fromEntries(
    Object.entries(optIns).filter(([kind, choice]) => !saysTheSame(choice, (record?.optIns as Choices)?.[kind])),
  );

const findRecord = (id: string) =>
  queryClient
    .getQueriesData<Read>(reads)
    .flatMap(([, read]) => read?.data ?? [])
    .find((record) => record.id === id);

const show = ({ id, optIns }: Change) =>
  queryClient.setQueriesData<Read>(
    reads,
    (read) =>
      read && {
        data: read.data.map((record) =>
          record.id === id ? ({ ...record, optIns: { ...record.optIns, ...optIns } } as OptInRecord) : record,
        ),
      },
  );
