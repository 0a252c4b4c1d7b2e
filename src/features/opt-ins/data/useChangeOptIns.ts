import { saysTheSame } from '@/domain/objects';
import { keepsOurRules } from '@/services/api/transport';
import { queryClient, type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { shownIn } from '@/services/api/wishes';
import { useToast } from '@/ui/foundation/overlays/Toast';
import type { OptInRecord } from '../optInRecords';

type Read = { data: OptInRecord[] };
type Choices = { [kind: string]: unknown };
type Change = { id: string; optIns: object };
type AccountRecord = RouterInputs['optIns']['updateAccountOptIn'];

const reads = trpc.optIns.getAccountOptIns.queryKey();

const changeOfRecord = {
  changes: 'optInsChanged',
  shows: ({ id, optIns }: Change) => [
    shownIn<typeof reads, Read>(reads, (read) => ({
      data: read.data.map((record) =>
        record.id === id ? ({ ...record, optIns: { ...record.optIns, ...optIns } } as OptInRecord) : record,
      ),
    })),
  ],
  thing: ({ id }: Change) => id,
} as const;

export function useChangeOptIns() {
  const { showFailure } = useToast();
  const onError = (error: unknown) => showFailure(error);
  const group = useWrite(trpc.optIns.updateGroupOptIn.mutationOptions({ onError }), changeOfRecord);
  const account = useWrite(trpc.optIns.updateAccountOptIn.mutationOptions({ onError }), changeOfRecord);
  const creation = useWrite(trpc.optIns.createGroupOptIn.mutationOptions({ onError }), {
    changes: 'optInsChanged',
    endsWhenShown: true,
  });

  /**
   * Sends only the kinds of texts that were changed here: the others may have been changed on another phone. A server
   * other than ours may store the record as it comes, and so gets all kinds.
   */
  const changed = (record: AccountRecord) =>
    keepsOurRules() ? { ...record, optIns: newChoices(record.optIns, findRecord(record.id)) } : record;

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

/** The choices in `optIns` that differ from those of the record. */
const newChoices = (optIns: object, record?: { optIns: object }) =>
  Object.fromEntries(
    Object.entries(optIns).filter(([kind, choice]) => !saysTheSame(choice, (record?.optIns as Choices)?.[kind])),
  );

const findRecord = (id: string) =>
  queryClient
    .getQueriesData<Read>({ queryKey: reads })
    .flatMap(([, read]) => read?.data ?? [])
    .find((record) => record.id === id);
