/*
 * Explains why a sales channel switch would do nothing for a given ticket. The rules are plain
 * data listed per switch, and the lookup returns the message of the first that applies.
 */
import type { FormTicket } from '@/domain/tickets/formTicket';

export type ChannelOption = 'availableOnline' | 'availableInPerson';
type WarningRules = Record<
  ChannelOption,
  { condition: (ticket: FormTicket) => boolean | undefined; message: string }[]
>;

/** Why a channel's switch has no effect. The first rule that holds speaks. */
export function createDefaultWarningRules(): WarningRules {
  // Listed before the in-person rules, so a hidden free ticket is reported as hidden.
  const unlisted: WarningRules[ChannelOption] = [
    { condition: ({ disabled }) => disabled, message: 'This option has no effect while the ticket is disabled' },
    { condition: ({ isHidden }) => isHidden, message: 'This option has no effect while the ticket is hidden' },
  ];
  return {
    availableOnline: unlisted,
    availableInPerson: [
      ...unlisted,
      { condition: ({ price }) => price === 0, message: 'Free tickets are not available for in-person purchase' },
      {
        condition: ({ approvalRequired }) => approvalRequired,
        message: 'Approval Required tickets are not available for in-person purchase',
      },
    ],
  };
}

/**
 * Undefined means that no rule applies. The order in the list decides between several that do.
 */
export const getWarningForOption = (option: ChannelOption, ticket: FormTicket, rules: WarningRules) =>
  rules[option].find(({ condition }) => condition(ticket))?.message;
