/*
 * Lets the organizer choose where a ticket is sold, online or in person, and whether it has a
 * waitlist. Every control sends a partial change up through `onChangeTicket`, and the new ticket
 * comes back as a prop. Required approval rules out both in-person sale and the waitlist, so an
 * effect takes them off the ticket when approval is switched on. The warning rules at the end
 * replace a switch's tooltip when the switch can have no effect.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FormTicket } from '@/domain/tickets/formTicket';
import { DEFAULT_MINS_TO_ACCEPT_OFFER } from '@/domain/waitlist/minutes';
import { EventVisualsSwitch } from '@/features/event-visuals/EventVisualsSwitch';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { ErrorLine, type TicketInputProps, WaitlistOrganizerFeatureFlag } from '../sheet/inputParts';
import { EventVisualsInfoDisplay } from './EventVisualsInfoDisplay';
import { TicketEditorSection } from './TicketEditorSection';

/**
 * The type of one entry in the ticket's channel list, such as 'event_page' or 'tap_to_pay'.
 */
type Channel = NonNullable<FormTicket['availableForSaleVia']>[number];

/**
 * Returns the whole metadata object, since a change replaces it as one field. The minutes already
 * set survive switching off and on; the default steps in only where there are none.
 */
const withWaitlist = ({ waitlistMetadata }: FormTicket, enabled: boolean) => ({
  waitlistMetadata: { enabled, minsToAcceptOffer: waitlistMetadata?.minsToAcceptOffer ?? DEFAULT_MINS_TO_ACCEPT_OFFER },
});

/** Nobody can wait for an approval at the door, nor get one from a waitlist. */
const forApproval = (ticket: FormTicket): Partial<FormTicket> => ({
  ...(ticket.waitlistMetadata?.enabled && withWaitlist(ticket, false)),
  ...(ticket.availableForSaleVia?.includes('tap_to_pay') && { availableForSaleVia: ['event_page'] }),
});

export function TicketAvailabilityOptions({
  ticket,
  onChangeTicket,
  channelsError,
}: TicketInputProps & { channelsError?: string }) {
  const { availableForSaleVia: channels = [], approvalRequired, price } = ticket;
  // The section starts folded only when both channels are on; with either one off it opens, so the
  // restriction is seen.
  const [isOnline, isInPerson] = [channels.includes('event_page'), channels.includes('tap_to_pay')];
  // A free ticket keeps 'tap_to_pay' in its list and merely shows the switch off, so it shows on
  // again once the ticket has a price. Approval, by contrast, removes the channel through
  // `forApproval`.
  const allowsInPerson = price !== 0 && !approvalRequired;

  // Reads the ticket as it is when approval changes. A list holding 'tap_to_pay' becomes just
  // ['event_page'], even if it was ['tap_to_pay'] alone; a ticket with neither in-person sale nor
  // an enabled waitlist gets an empty change.
  const adjustToApproval = useEffectEvent(() => onChangeTicket(forApproval(ticket)));
  useEffect(() => {
    // Depends on approval only, so later edits to the ticket don't repeat the adjustment. It also
    // runs on mount for a ticket that already requires approval.
    if (approvalRequired) adjustToApproval();
  }, [approvalRequired]);

  // With ['event_page'], turning 'tap_to_pay' on gives both channels, and turning 'event_page' off
  // gives an empty list.
  const toggle = (channel: Channel) => (on: boolean) =>
    onChangeTicket({
      availableForSaleVia: on ? [...channels, channel] : channels.filter((other) => other !== channel),
    });
  // Returns props to spread onto the switch: the usual explanation, or the warning in its place
  // together with a flag that marks it as one.
  const explain = (option: ChannelOption, toolTipText: string) => {
    const warning = getWarningForOption(option, ticket, warningRules);
    return { toolTipText: warning ?? toolTipText, warning: !!warning };
  };

  return (
    <TicketEditorSection title="Ticket Channels" isExpandedByDefault={!(isOnline && isInPerson)}>
      <EventVisualsSwitch
        label="Available Online"
        {...explain('availableOnline', 'Show this ticket on your event page so customers can purchase it online')}
        value={isOnline}
        onChange={toggle('event_page')}
      />
      <EventVisualsSwitch
        label="Available In-Person"
        {...explain(
          'availableInPerson',
          'Sell this ticket in person via Tap to Pay. If Available Online is off, this ticket is hidden from your event page.',
        )}
        value={allowsInPerson && isInPerson}
        disabled={!allowsInPerson}
        onChange={toggle('tap_to_pay')}
      />
      <ErrorLine message={channelsError} />
      <WaitlistOrganizerFeatureFlag>
        <WaitlistOptions ticket={ticket} onChangeTicket={onChangeTicket} />
      </WaitlistOrganizerFeatureFlag>
    </TicketEditorSection>
  );
}

/**
 * Required approval shows the waitlist as off and locks it, whatever the ticket holds. The count
 * appears at 0 too and is left out only when it is undefined.
 */
const WaitlistOptions = ({ ticket, onChangeTicket }: TicketInputProps) => (
  <>
    <EventVisualsSwitch
      label="Waitlist Enabled"
      toolTipText="Allow people to join a waitlist to buy this ticket type if more become available. Increase ticket quantity above to release tickets to the waitlist. Toggling off will only prevent additional people from joining. "
      value={!ticket.approvalRequired && ticket.waitlistMetadata?.enabled}
      disabled={ticket.approvalRequired}
      onChange={(enabled) => onChangeTicket(withWaitlist(ticket, enabled))}
    />
    {ticket.activeWaitlistedTicketsCount !== undefined && (
      <EventVisualsInfoDisplay label="Current Waitlist" labelVariants="small">
        <View style={styles.count}>
          <Paragraph variants={['small', 'center']}>{ticket.activeWaitlistedTicketsCount}</Paragraph>
        </View>
      </EventVisualsInfoDisplay>
    )}
  </>
);

/**
 * These name the switches; the ticket itself stores the channels under other names.
 */
type ChannelOption = 'availableOnline' | 'availableInPerson';
type WarningRules = Record<
  ChannelOption,
  { condition: (ticket: FormTicket) => boolean | undefined; message: string }[]
>;

/** Why a channel's switch has no effect. The first rule that holds speaks. */
function createDefaultWarningRules(): WarningRules {
  // Shared by both switches and placed first, so a disabled free ticket is explained by being
  // disabled, not by its price.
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
        // This rule and the one on price mirror `allowsInPerson`. Change one side alone and the
        // switch is locked without a reason, or gives a reason while it still works.
        condition: ({ approvalRequired }) => approvalRequired,
        message: 'Approval Required tickets are not available for in-person purchase',
      },
    ],
  };
}

/**
 * Built once: the rules hold no ticket and get the current one as an argument.
 */
const warningRules = createDefaultWarningRules();

/**
 * Gives undefined when no rule applies, which leaves the usual tooltip in place. A condition that
 * returns undefined counts as not met.
 */
const getWarningForOption = (option: ChannelOption, ticket: FormTicket, rules: WarningRules) =>
  rules[option].find(({ condition }) => condition(ticket))?.message;

const styles = StyleSheet.create({
  count: { minWidth: 44, padding: Spacing.XS, borderRadius: BorderRadius.S, backgroundColor: GlobalColors.background },
});
