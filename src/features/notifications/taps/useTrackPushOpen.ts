import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

export const useTrackPushOpen = () => useMutation(trpc.utils.trackMobilePushOpen.mutationOptions());
