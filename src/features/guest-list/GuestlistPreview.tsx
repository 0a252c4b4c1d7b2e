import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { pluralize } from '@/domain/text';
import type { GuestlistEntry } from '@/features/event-data/useGetEventAttendees';
import { Skeletons } from '@/ui/foundation/lists/VexoList';
import { Skeleton } from '@/ui/foundation/media/skeletons';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { CountingNumber } from '@/ui/foundation/text/CountingNumber';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { EventTextSize } from '@/ui/foundation/tokens/eventLook';
import { Spacing } from '@/ui/foundation/tokens/measures';

interface PreviewTitleInput {
  attendanceDisplayDisabled?: boolean;
  firstGuestName: string;
  attendingCount: number;
  totalTicketsSold?: number;
  nameAndCountTextColor: string;
  accentColor: string;
}

type GuestlistPreviewProps = PropsWithChildren<
  Pick<PreviewTitleInput, 'attendingCount' | 'totalTicketsSold' | 'attendanceDisplayDisabled' | 'accentColor'> & {
    guests?: Pick<GuestlistEntry, 'attendeeAccountId' | 'attendeeAvi' | 'attendeeFirstName'>[];
    isLoading?: boolean;
    maxToDisplay?: number;
    textColor: string;
    previewTitle: (input: PreviewTitleInput) => ReactNode;
  }
>;

/** The first faces of a guest list over a sentence about them. A list without anybody draws nothing. */
export function GuestlistPreview({
  guests = [],
  isLoading = false,
  maxToDisplay = 4,
  textColor,
  previewTitle,
  children,
  ...counts
}: GuestlistPreviewProps) {
  if (isLoading) return <LoadingPreview count={maxToDisplay} />;
  if (guests.length === 0) return null;

  return (
    <Animated.View entering={FadeIn.duration(200)} className="min-h-[150px] items-center justify-center gap-3 py-3">
      <View className="flex-row flex-wrap justify-center gap-2">
        {guests.slice(0, maxToDisplay).map(({ attendeeAccountId, attendeeAvi }) => (
          <VexoImage
            key={attendeeAccountId}
            source={{ uri: attendeeAvi }}
            transformOptions={{ width: 3 * FACE }}
            transition={0}
            style={face}
          />
        ))}
      </View>
      <View className="items-center">
        {previewTitle({ ...counts, firstGuestName: guests[0].attendeeFirstName, nameAndCountTextColor: textColor })}
        {children}
      </View>
    </Animated.View>
  );
}

GuestlistPreview.DefaultPreviewTitle = (props: Omit<GuestlistPreviewProps, 'previewTitle'>) => (
  <GuestlistPreview {...props} previewTitle={(input) => <PreviewTitle {...input} />} />
);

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

const LoadingPreview = ({ count }: { count: number }) => (
  <Animated.View
    exiting={FadeOut.duration(200).delay(200)}
    className="h-[150px] items-center justify-center gap-3"
    role="progressbar"
    aria-label="Loading the guest list"
  >
    <View className="flex-row flex-wrap justify-center gap-2">
      <Skeletons count={count}>
        <Skeleton width={FACE} height={FACE} className="rounded-full" />
      </Skeletons>
    </View>
    <Skeleton width={200} height={18} className="rounded-sm" />
    <Skeleton width={100} height={13} className="rounded-sm" />
  </Animated.View>
);

const FACE = 50;
const face = { width: FACE, height: FACE, borderRadius: FACE / 2 };
