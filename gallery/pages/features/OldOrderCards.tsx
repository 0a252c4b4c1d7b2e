/*
 * Shows the earlier order and waitlist cards: two that turn over, one for each sample order state,
 * waitlist entries with and without an offer, and one card for each sample flyer. The flipping
 * cards keep their own state, while the rest share a set of handlers that report which part was
 * pressed.
 */
import { useState } from 'react';
import { calculateColorsForOrderCard } from '@/features/order-look/calculateColorsForOrderCard';
import { DeprecatedFlippableNewOrderCard } from '@/features/order-look/DeprecatedFlippableNewOrderCard';
import { DeprecatedNewOrderCardWithCallouts } from '@/features/order-look/DeprecatedNewOrderCardWithCallouts';
import { OldWaitlistCard } from '@/features/waitlist/OldWaitlistCard';
import { Colors } from '@/ui/foundation/tokens/colors';
import { flyerNames, orderFor, orderStates, waitlistEntry } from '../../orders';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

function Flippable({ name }: { name: string }) {
  const [isFlipped, setFlipped] = useState(false);
  // The name is both heading and lookup key, so it must be a key of orderStates; the string type
  // doesn't check this.
  const order = orderStates[name];
  // The colours are derived from the order, and the computed background is passed on as the card's
  // accent.
  const { textColor, backgroundColor } = calculateColorsForOrderCard(order);
  return (
    <Specimen name={`${name}, turns over`}>
      <DeprecatedFlippableNewOrderCard
        order={order}
        height={358}
        textColor={textColor}
        accentColor={backgroundColor}
        cutoutColor={Colors.black}
        flippable
        isFlipped={isFlipped}
        onPress={() => setFlipped(!isFlipped)}
      />
    </Specimen>
  );
}

export function OldOrderCards() {
  const report = useReport();
  // Spread into the order cards and the two offer cards. It comes last there, so a prop added here
  // would override one of the same name set at the card. The plain waitlisted card gets just the
  // cutout colour and so has no press handler.
  const card = {
    cutoutColor: Colors.black,
    ticketReturnsFeatureFlagEnabled: true,
    onPress: () => report('onPress'),
    onPendingTransferCalloutPress: () => report('onPendingTransferCalloutPress'),
    onPendingTicketReturnsCalloutPress: () => report('onPendingTicketReturnsCalloutPress'),
  };
  // Ninety seconds after the render: at 12:00:00 it gives 12:01:30. Being relative, it keeps the
  // offer open whenever the page is shown, and its end can be watched. The second offer uses a
  // fixed past time instead.
  const tomorrow = new Date(Date.now() + 90_000).toISOString();
  return (
    <>
      <Flippable name="two types" />
      <Flippable name="long names" />
      {Object.entries(orderStates).map(([name, order]) => (
        <Specimen key={name} name={name}>
          <DeprecatedNewOrderCardWithCallouts order={order} height={240} hideQrCode {...card} />
        </Specimen>
      ))}
      <Specimen name="waitlisted">
        <OldWaitlistCard waitlistEntry={waitlistEntry()} height={152} cutoutColor={Colors.black} />
      </Specimen>
      <Specimen name="tickets on offer, then an offer that has ended">
        <OldWaitlistCard waitlistEntry={waitlistEntry(tomorrow)} height={152} allowShowOfferState {...card} />
        <OldWaitlistCard
          waitlistEntry={waitlistEntry('2026-01-01T00:00:00Z')}
          height={152}
          allowShowOfferState
          {...card}
        />
      </Specimen>
      <Specimen name="every sample flyer">
        {flyerNames.map((flyer) => (
          <DeprecatedNewOrderCardWithCallouts key={flyer} order={orderFor(flyer)} height={143} hideQrCode {...card} />
        ))}
      </Specimen>
    </>
  );
}
