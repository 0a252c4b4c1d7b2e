import { useQuery } from '@tanstack/react-query';
import { type RouterOutputs, trpc } from '@/services/api/trpc';

export type DiscoverCategory = RouterOutputs['categories']['list']['categories'][number];

export const useListCategories = () => useQuery(trpc.categories.list.queryOptions());
