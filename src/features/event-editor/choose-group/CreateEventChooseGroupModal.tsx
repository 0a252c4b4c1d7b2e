/*
 * Opens a sheet that settles which organization hosts an event, and hands its id to the parent.
 * With organizations in the list it offers them as a choice; with an empty list it shows a form
 * and creates one first. Before an existing one is taken, its currency is compared with the one
 * the prices were shown in, and a difference has to be confirmed. Creating and handing over run as
 * one task, which keeps the button busy until both have ended.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useState } from 'react';
import { useForm, useFormState } from 'react-hook-form';
import { ActivityIndicator } from 'react-native';
import { getCurrencyFromCountry } from '@/domain/countries';
import { useHasPermissionEnabled } from '@/features/permissions/useCheckPermissions';
import { useEventCurrency } from '@/features/ticket-editor/useEventCurrency';
import { getOrganizersCountry } from '@/platform/device/locale';
import { alert } from '@/platform/dialogs/alert';
import { useCreateGroup } from '@/services/api/data/useCreateGroup';
import { useGetAllGroups } from '@/services/api/data/useGetAllGroups';
import { useGetGroup } from '@/services/api/data/useGetGroup';
import { useSession } from '@/services/session/SessionContext';
import { failureOf, LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Button } from '@/ui/foundation/press/Button';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import {
  BottomSheetContent,
  BottomSheetFooter,
  BottomSheetScrollView,
  useBottomSheet,
} from '@/ui/foundation/sheets/BottomSheet';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { ChooseExistingGroup } from './ChooseExistingGroup';
import { CreateNewGroup, newGroupSchema } from './CreateNewGroup';

interface Props {
  /**
   * Sent along when a new organization is created.
   */
  pendingEventId: string;
  /** Some ticket costs something. */
  hasPrices: boolean;
  /** The sheet stays, busy, until this has ended. */
  onChooseGroup: (groupId: string) => Promise<unknown>;
  /** Called when the organization sells in another currency than the prices were typed in. */
  onChangePrices: (groupId: string) => void;
  /**
   * Runs when the sheet has been dismissed.
   */
  onClose: () => void;
}

/** Asks who hosts the event: one of the account's organizations, or its first one. */
export function CreateEventChooseGroupModal({
  pendingEventId,
  hasPrices,
  onChooseGroup,
  onChangePrices,
  onClose,
}: Props) {
  const { ref, open } = useBottomSheet();
  useEffect(() => open(), [open]);

  const { showFailure } = useToast();
  const { groups, failure: listFailure } = useGetGroupsWhereUserCanCreateEvent();
  const [chosenId, setChosenId] = useState<string>();
  // The first organization counts as chosen until another is pressed, and again if the chosen one
  // drops out of a reloaded list.
  const selected = groups?.find(({ _id }) => _id === chosenId) ?? groups?.[0];
  const shownCurrency = useEventCurrency();

  const { control, getValues } = useForm({
    resolver: zodResolver(newGroupSchema),
    defaultValues: { groupName: '', country: getOrganizersCountry() },
  });
  // Subscribes to the form's validity, so the button is enabled and disabled as the name is typed.
  const { isValid: isNameValid } = useFormState({ control });
  const creation = useCreateGroup({ onError: (error) => showFailure(error, 'Error creating group') });
  // A new organization turns up in the list while the event is being saved for it. The name's field stays then.
  const isNaming = groups?.length === 0 || creation.isSuccess;

  // Not every server's list of organizations tells what they sell in.
  const isUnknown = hasPrices && !isNaming && !!selected && !selected.currency;
  // Asked just for an organization with an unknown currency, and when there are prices to compare.
  // The empty id is not sent, because the query is disabled while nothing is selected.
  const own = useGetGroup({ groupId: selected?._id ?? '' }, { enabled: isUnknown });
  // Falls back to dollars when neither source names a currency. While the second source is loading
  // the button is busy, so this guess is not compared too early.
  const currency = selected?.currency ?? own.data?.group.currency ?? 'USD';
  const failure = listFailure ?? (isUnknown ? failureOf(own) : undefined);

  const { run, isRunning } = useOneAtATime();
  // A failure has been shown by `onError` already. It becomes undefined here, and `proceed` then
  // stops without an id.
  const createGroup = () => {
    const currency = getCurrencyFromCountry(getValues('country'));
    return creation.mutateAsync({ ...getValues(), currency, pendingEventId }).catch(() => undefined);
  };
  const proceed = () =>
    run(async () => {
      // An organization has to exist before the event can be given to it, hence the wait for its
      // id.
      const groupId = isNaming ? (await createGroup())?.groupId : selected?._id;
      if (groupId) await onChooseGroup(groupId);
    });
  const checkPrices = () => {
    // Example: prices were typed as dollars and the organization sells in euros, so a ticket of 20
    // would go from 20 dollars to 20 euros. That is asked about; equal currencies, an event
    // without prices or a new organization go straight on.
    if (isNaming || !selected || !hasPrices || currency === shownCurrency) return proceed();
    alert(
      `${selected.name} sells in ${currency}`,
      `Your ticket prices keep their numbers, but will be in ${currency}.`,
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Change prices', onPress: () => onChangePrices(selected._id) },
        { text: 'Continue', onPress: proceed },
      ],
    );
  };

  return (
    <BottomSheetContent
      ref={ref}
      snapPoints={['50%']}
      enablePanDownToClose={false}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      onDismiss={onClose}
      footerComponent={(footer) =>
        groups && (
          <BottomSheetFooter bottomSheetFooterProps={footer}>
            <Button
              size="lg"
              disabled={(isNaming && !isNameValid) || !!failure}
              loading={isRunning || own.isLoading}
              onPress={checkPrices}
            >
              Continue
            </Button>
            <DoubleTapGuard />
          </BottomSheetFooter>
        )
      }
    >
      <BottomSheetScrollView contentContainerStyle={{ paddingHorizontal: Spacing.M }}>
        {failure ? (
          <LoadFailure {...failure} compact />
        ) : !groups ? (
          <ActivityIndicator size="small" color={Colors.white} style={{ marginVertical: Spacing['3XL'] }} />
        ) : isNaming ? (
          <CreateNewGroup control={control} onSubmit={() => isNameValid && proceed()} />
        ) : (
          <ChooseExistingGroup groups={groups} selectedGroupId={selected?._id} onChooseGroup={setChosenId} />
        )}
      </BottomSheetScrollView>
    </BottomSheetContent>
  );
}

/** `groups` is absent until the list is known: one that failed to load is no empty one. */
function useGetGroupsWhereUserCanCreateEvent() {
  const { isAccountSession } = useSession();
  const all = useGetAllGroups();
  const rights = useHasPermissionEnabled({ permissions: ['create_event'] }, { enabled: isAccountSession });

  // The list is useful only together with the rights, so a failure of either counts, and a retry
  // loads both again.
  const failure = failureOf(all) ?? failureOf(rights);
  return {
    groups: rights.data && all.data?.groups.filter(({ _id }) => rights.data[_id]?.create_event),
    failure: failure && { ...failure, onRetry: () => Promise.all([all.refetch(), rights.refetch()]) },
  };
}
