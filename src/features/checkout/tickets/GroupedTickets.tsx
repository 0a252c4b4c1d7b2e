import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import type { SaleList } from '@/features/event-data/useGetEventPageTickets';
import { BottomSheetScrollView } from '@/ui/foundation/sheets/BottomSheet';
import { useHandleKeyboardEvents } from '@/ui/foundation/sheets/useHandleKeyboardEvents';
import { EventPageCheckoutContentWrapper } from '../EventPageCheckoutContentWrapper';
import { EventPageTicketSection } from '../EventPageTicketSection';
import type { TicketItemProps } from './EventPageTicketSelectItem';
import type { TicketsControl } from './records';
import { type PasswordControl, TicketPasswordField } from './TicketPasswordField';
import type { PasswordResult } from './useAnimateTicketsView';

interface Props extends PropsWithChildren<Pick<TicketItemProps, 'currencySymbol' | 'onWaitlistButtonPressed'>> {
  eventTickets: SaleList;
  ticketsControl: TicketsControl;
  passwordControl: PasswordControl;
  passwordResult: PasswordResult;
  isFetchingTickets: boolean;
  onPasswordSubmit: () => void;
}

/** The list in which people choose their tickets. */
export function GroupedTickets({
  eventTickets: { hasPasswordProtectedTickets, ticketGroups },
  ticketsControl,
  passwordControl,
  passwordResult,
  isFetchingTickets,
  onPasswordSubmit,
  children,
  ...row
}: Props) {
  useHandleKeyboardEvents();
  return (
    <BottomSheetScrollView showsVerticalScrollIndicator={false} className="px-3">
      {children}
      <View className="gap-3">
        {hasPasswordProtectedTickets && (
          <TicketPasswordField
            control={passwordControl}
            result={passwordResult}
            isChecking={isFetchingTickets}
            onSubmit={onPasswordSubmit}
          />
        )}
        <EventPageCheckoutContentWrapper>
          <EventPageTicketSection ticketGroups={ticketGroups} control={ticketsControl} {...row} />
        </EventPageCheckoutContentWrapper>
      </View>
    </BottomSheetScrollView>
  );
}
