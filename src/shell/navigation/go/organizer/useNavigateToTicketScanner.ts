import { useSafeRouter } from '@/services/navigation/useSafeRouter';

type Target = {
  groupId: string;
  eventId: string;
  sellAtTheDoorEnabled?: boolean;
  sellAtTheDoorDisableMessage?: string;
};

export function useNavigateToTicketScanner({
  groupId,
  eventId,
  sellAtTheDoorEnabled,
  sellAtTheDoorDisableMessage,
}: Target) {
  const { push } = useSafeRouter();
  return () =>
    push({
      pathname: '/groups/[groupId]/event/[eventId]/scan',
      params: {
        groupId,
        eventId,
        ...(sellAtTheDoorEnabled && { sellAtTheDoorEnabled: 'true' }),
        ...(sellAtTheDoorDisableMessage && { sellAtTheDoorDisableMessage }),
      },
    });
}
