/*
 * Turns the app's social calls into changes and lists in the world, with the session's account as
 * the one who acts. Changes towards one account or one group come from two small factories, which
 * fix the input, the argument order and the answer. Following accounts is written out by hand,
 * because it takes several ids and sends notifications afterwards. The lists accept no id from the
 * app, so an account can ask for its own alone.
 */
import { z } from 'zod';
import { accountProcedure, objectId, router } from '../trpc';
import { blockAccount, followAccounts, unblockAccount, unfollowAccount } from '../world/accounts/follows';
import { followGroup, unfollowGroup } from '../world/groups/groups';
import type { Id } from '../world/ids';
import { notifyOfFollow } from '../world/notifications/notifications';
import { accountsInContacts, attributeSignup } from '../world/profiles/contacts';
import { blockingOf, followedGroupsOf, followersOf, followingOf, suggestedGroups } from '../world/profiles/socialLists';
import type { World } from '../world/world';

/** The session says whose lists are meant. */
const ownList = accountProcedure.input(z.strictObject({}).optional());

/**
 * The own id comes first, then the account or group acted on. A function that took the two the
 * other way round would change the wrong side's lists.
 */
type Change = (world: World, ownId: Id, otherId: Id) => void;

/**
 * Makes a mutation out of a world function. What the function returns is dropped and success is
 * answered as soon as it comes back, so it has to throw to refuse. It isn't awaited either: an
 * async function would fit the type, but its failure would go unseen here.
 */
const towardsAccount = (change: Change) =>
  accountProcedure.input(z.strictObject({ accountId: objectId })).mutation(({ ctx, input }) => {
    change(ctx.world, ctx.account._id, input.accountId);
    return { success: true };
  });

/**
 * The counterpart of towardsAccount for groups, with groupId as the field the app must send.
 */
const towardsGroup = (change: Change) =>
  accountProcedure.input(z.strictObject({ groupId: objectId })).mutation(({ ctx, input }) => {
    change(ctx.world, ctx.account._id, input.groupId);
    return { success: true };
  });

export const socialRouter = router({
  getAccountsFromContactImport: accountProcedure
    .input(z.strictObject({ emails: z.array(z.string()), phoneNumbers: z.array(z.string()) }))
    .mutation(({ ctx, input }) => ({ accounts: accountsInContacts(ctx.world, ctx.account, input) })),

  getSignupAttribution: accountProcedure
    .input(
      z.strictObject({
        contact: z.string().min(1).max(320),
        contactType: z.enum(['phone', 'email']),
        source: z.literal('contact-import'),
      }),
    )
    .mutation(({ ctx, input }) => ({ attributionId: attributeSignup(ctx.world, ctx.account._id, input) })),

  getSuggestedGroups: ownList.query(({ ctx }) => ({ groups: suggestedGroups(ctx.world, ctx.account) })),

  account: router({
    followAccount: accountProcedure
      .input(z.strictObject({ accountId: z.union([objectId, z.array(objectId)]) }))
      .mutation(({ ctx, input }) => {
        // Takes one id or a list: flat() leaves ['a'] as it is and turns [['a', 'b']] into ['a',
        // 'b']. An empty list passes the schema as well.
        const followedIds = followAccounts(ctx.world, ctx.account, [input.accountId].flat());
        // Notices go to the ids that followAccounts returned, not to those asked for, so that
        // function decides who hears of the follow.
        for (const followedId of followedIds) notifyOfFollow(ctx.world, ctx.account, followedId);
        return { success: true };
      }),
    unfollowAccount: towardsAccount(unfollowAccount),
    blockAccount: towardsAccount(blockAccount),
    unblockAccount: towardsAccount(unblockAccount),
    followGroup: towardsGroup(followGroup),
    unfollowGroup: towardsGroup(unfollowGroup),

    listAccountFollowers: ownList.query(({ ctx }) => ({ followers: followersOf(ctx.world, ctx.account) })),
    listAccountFollowing: ownList.query(({ ctx }) => ({ following: followingOf(ctx.world, ctx.account) })),
    listAccountBlocking: ownList.query(({ ctx }) => ({ blocking: blockingOf(ctx.world, ctx.account) })),
    listGroupsFollowing: ownList.query(({ ctx }) => ({ followed: followedGroupsOf(ctx.world, ctx.account._id) })),
    getAccountSocialMetrics: ownList.query(({ ctx }) => ({
      following: followingOf(ctx.world, ctx.account).length + followedGroupsOf(ctx.world, ctx.account._id).length,
      followers: followersOf(ctx.world, ctx.account).length,
    })),
  }),
});
