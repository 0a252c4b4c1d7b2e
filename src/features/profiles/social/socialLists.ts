import { useQuery } from '@tanstack/react-query';
import type { SocialProfile } from '@/features/follows/SocialProfile';
import type { QueryChoices } from '@/services/api/queryChoices';
import { trpc } from '@/services/api/trpc';

type Preview = { name: string; avi: string; url: string; isPrivate: boolean; verified: boolean };

const toSocialProfile = (_id: string, preview: Preview, isFollowing: boolean): SocialProfile => ({
  _id,
  name: preview.name,
  avi: preview.avi,
  handle: preview.url,
  isPrivate: preview.isPrivate,
  isVerified: preview.verified,
  isFollowing,
});

/** What a list's screen needs of its query. */
export type SocialList = {
  data?: { asSocialProfiles: SocialProfile[] };
  error: unknown;
  refetch: () => unknown;
};

const { account, getSuggestedGroups } = trpc.social;

export const useListMyFollowing = () =>
  useQuery({
    ...account.listAccountFollowing.queryOptions({}),
    select: ({ following }) => ({
      asSocialProfiles: following.map(({ to, toPreview }) => toSocialProfile(to, toPreview, true)),
    }),
  });

/** The server doesn't tell whom one follows back, so this takes the other list too. */
export function useListMyFollowers(): SocialList {
  const followers = useQuery(account.listAccountFollowers.queryOptions({}));
  const following = useListMyFollowing();
  const followed = new Set(following.data?.asSocialProfiles.map(({ _id }) => _id));
  const asSocialProfiles = followers.data?.followers.map(({ from, fromPreview }) =>
    toSocialProfile(from, fromPreview, followed.has(from)),
  );
  return {
    data: asSocialProfiles && following.data && { asSocialProfiles },
    error: followers.error ?? following.error,
    refetch: () => Promise.all([followers.refetch(), following.refetch()]),
  };
}

export const useListMyBlocking = () =>
  useQuery({
    ...account.listAccountBlocking.queryOptions({}),
    select: ({ blocking }) => ({
      asSocialProfiles: blocking.map(({ to, toPreview }) =>
        toSocialProfile(to, { ...toPreview, isPrivate: false }, false),
      ),
    }),
  });

export const useListGroupsFollowing = () =>
  useQuery({
    ...account.listGroupsFollowing.queryOptions(),
    select: ({ followed }) => ({
      asSocialProfiles: followed.map(({ to, toPreview }) => toSocialProfile(to, toPreview, true)),
    }),
  });

export const useGetSuggestedGroups = (options?: QueryChoices) =>
  useQuery({
    ...getSuggestedGroups.queryOptions({}, options),
    select: ({ groups }) => ({ asSocialProfiles: groups.map((group) => toSocialProfile(group._id, group, false)) }),
  });
