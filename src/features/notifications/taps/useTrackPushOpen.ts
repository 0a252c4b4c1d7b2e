import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

export const useTrackPushOpen = () =>
  useWrite(trpc.utils.trackMobilePushOpen.mutationOptions(), { changes: 'nothing' });
