import type { PropsWithChildren, ReactNode } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import type { SaleList, TicketOnSale } from '@/features/event-data/useGetEventPageTickets';
import { EventPageButton } from '@/features/event-look/EventPageButton';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { EventPageFooterButtonsWrapper } from '@/features/event-look/EventPageFooterButtonsWrapper';
import { useNow } from '@/platform/device/useNow';
import { type EventPrice, getEventPageMixpanelEventParams } from '@/services/telemetry/getEventPageMixpanelEventParams';
import { formatPrice } from '@/shell/text/money';
import { BottomSheetScrollView } from '@/ui/foundation/sheets/BottomSheet';
import { useHandleKeyboardEvents } from '@/ui/foundation/sheets/useHandleKeyboardEvents';
import type { CartItemInput } from '../cart';
import { EventPageTicketSection } from '../EventPageTicketSection';
import { EventPageCheckoutContentWrapper, FooterLink } from '../steps/StepLayout';
import { chooseTickets, minTicketPrice, type TicketQuantities, type TicketsControl } from './selection';
import { type TicketPassword, TicketPasswordField } from './TicketPasswordField';

interface ListProps {
  eventTickets: SaleList;
  currencySymbol: string;
  password: TicketPassword;
  onWaitlistButtonPressed: (ticket: TicketOnSale) => void;
}

interface Props extends ListProps {
  header: ReactNode;
  mixpanelEventParams: EventPrice;
  isLoading: boolean;
  onSubmit: (items: CartItemInput[]) => void;
  onClose: () => void;
}

/** The list of tickets, with the sum of what is chosen on its button. */
export function TicketSelection({ header, mixpanelEventParams, isLoading, onSubmit, onClose, ...list }: Props) {
  const { control } = useForm<TicketQuantities>();
  const { ticketGroups } = list.eventTickets;
  const { items, quantity, price } = chooseTickets(useWatch({ control }), ticketGroups, useNow());
  return (
    <>
      <GroupedTickets ticketsControl={control} {...list}>
        {header}
      </GroupedTickets>
      <EventPageCheckoutButton
        numTicketsSelected={quantity}
        totalPrice={price}
        currencySymbol={list.currencySymbol}
        mixpanelParams={{ ...mixpanelEventParams, minTicketPrice: minTicketPrice(ticketGroups) }}
        loading={isLoading}
        onPress={() => onSubmit(items)}
        onClose={onClose}
      />
    </>
  );
}

function GroupedTickets({
  eventTickets: { hasPasswordProtectedTickets, ticketGroups },
  ticketsControl,
  password,
  children,
  ...row
}: PropsWithChildren<ListProps & { ticketsControl: TicketsControl }>) {
  useHandleKeyboardEvents();
  return (
    <BottomSheetScrollView showsVerticalScrollIndicator={false} className="px-3">
      {children}
      <View className="gap-3">
        {hasPasswordProtectedTickets && <TicketPasswordField {...password} />}
        <EventPageCheckoutContentWrapper>
          <EventPageTicketSection ticketGroups={ticketGroups} control={ticketsControl} {...row} />
        </EventPageCheckoutContentWrapper>
      </View>
    </BottomSheetScrollView>
  );
}

interface ButtonProps {
  totalPrice: number;
  currencySymbol: string;
  numTicketsSelected: number;
  mixpanelParams: EventPrice;
  loading: boolean;
  onPress: () => void;
  onClose: () => void;
}

function EventPageCheckoutButton({
  totalPrice,
  currencySymbol,
  numTicketsSelected,
  mixpanelParams,
  loading,
  onPress,
  onClose,
}: ButtonProps) {
  const { palette } = useEventPageContext();
  return (
    <EventPageFooterButtonsWrapper palette={palette}>
      <EventPageButton
        usePrimaryColor
        loading={loading}
        disabled={loading || numTicketsSelected === 0}
        mixpanelParams={{
          eventName: 'Mobile-  Checkout Button Clicked-  Event Page',
          mixpanelEventParams: {
            numTicketsSelected,
            currencySymbol,
            totalPrice,
            isLightMode: palette.lightMode,
            ...mixpanelParams,
            ...getEventPageMixpanelEventParams(mixpanelParams),
          },
        }}
        onPress={onPress}
      >
        {numTicketsSelected === 0
          ? 'Select tickets to checkout'
          : `Checkout – ${formatPrice(totalPrice, currencySymbol)}`}
      </EventPageButton>
      <FooterLink text="Close" onPress={onClose} />
    </EventPageFooterButtonsWrapper>
  );
}
