import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { isRefusal } from '@/services/api/errors';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useDebounce } from '@/shell/typing/useDebounce';

const TYPING_PAUSE_MS = 1000;
const ASK_AGAIN_MS = 5000;

type Question = RouterInputs['groups']['checkGroupUrlIsUnique'];

const useCheckIfGroupUrlIsUnique = (input: Question, options?: QueryChoices) =>
  useQuery(trpc.groups.checkGroupUrlIsUnique.queryOptions(input, options));

/** Whether the address is free; undefined until the server has answered for this very one. */
export function useUrlStatus({ isValid, ...question }: Question & { isValid: boolean }) {
  const { data, error, refetch } = useCheckIfGroupUrlIsUnique(question, { enabled: false, refetchOnMount: false });

  useDebounce(TYPING_PAUSE_MS, () => isValid && refetch(), [question.url, isValid]);

  useEffect(() => {
    if (!isValid || !error || isRefusal(error)) return;
    const timer = setTimeout(() => refetch(), ASK_AGAIN_MS);
    return () => clearTimeout(timer);
  }, [isValid, error, refetch]);

  return question.url !== '' && data?.isUnique;
}
