import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { pluralize } from '@/domain/text';
import { CountingNumber } from '@/ui/foundation/text/CountingNumber';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { EventTextSize } from '@/ui/foundation/tokens/eventLook';
import { Spacing } from '@/ui/foundation/tokens/measures';

export interface PreviewTitleInput {
  attendanceDisplayDisabled?: boolean;
  firstGuestName: string;
  attendingCount: number;
  totalTicketsSold?: number;
  nameAndCountTextColor: string;
  accentColor: string;
}

/** Everybody but the guest who is named. */
const formatOthers = (count: number) => Math.trunc(Math.max(count - 1, 0)).toLocaleString();

/** Names the first guest and counts the others. `children` stand beside the sentence. */
export function PreviewTitle({
  attendanceDisplayDisabled,
  firstGuestName,
  attendingCount,
  totalTicketsSold,
  nameAndCountTextColor: color,
  children,
}: PropsWithChildren<Omit<PreviewTitleInput, 'accentColor'>>) {
  return (
    <View style={{ alignItems: 'center', gap: Spacing.XS }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: Spacing.XS }}>
        <Paragraph variants="center" numberOfLines={2} style={{ color, fontSize: EventTextSize.line, flexShrink: 1 }}>
          {attendanceDisplayDisabled ? (
            `${firstGuestName} and others going`
          ) : (
            <>
              {`${firstGuestName} and `}
              <CountingNumber from={attendingCount} to={totalTicketsSold || attendingCount} format={formatOthers} />
              {`${pluralize(' other', totalTicketsSold ?? 0)} going`}
            </>
          )}
        </Paragraph>
        {children}
      </View>
      <Paragraph variants="small" style={{ color }}>
        View guestlist
      </Paragraph>
    </View>
  );
}
