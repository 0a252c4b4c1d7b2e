import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { EventPageButton } from '@/features/event-look/EventPageButton';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { SharecutIcon } from '@/features/referrals/SharecutIcon';
import { useSharecutExperiment } from '@/features/referrals/useSharecutExperiment';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { cn } from '@/ui/foundation/tokens/cn';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { BorderRadius, Sizing } from '@/ui/foundation/tokens/measures';
import { describeOffer } from './describeOffer';

interface Props {
  /** What the organizer gives, such as "10% per order". */
  offer: string;
  cta: string;
  onPressCreateLink: () => void;
  onPressBuyTickets: () => void;
  isButtonLoading: boolean;
  backgroundColorClassName: string;
}

/** Invites people to earn by bringing friends. */
export function EventPageSharecutEnabled({ offer, cta, backgroundColorClassName, ...button }: Props) {
  const { palette } = useEventPageContext();
  const { headline, detail } = describeOffer(offer);

  return (
    <View className={cn('gap-5 p-4', backgroundColorClassName)} style={{ borderRadius: BorderRadius.S }}>
      <View className="flex-row items-start justify-between gap-3">
        <View className="shrink gap-1">
          <Header variants={['h5']} role="heading" style={{ color: palette.textPrimary }}>
            SHARECUT
          </Header>
          <Subtitle>{cta}</Subtitle>
        </View>
        <SharecutIcon
          size={Sizing.XL}
          primaryColor={palette.textSecondary}
          secondaryColor={palette.backgroundPrimary}
        />
      </View>
      <View className="gap-2">
        <BigText>Invite friends, earn {headline}</BigText>
        <Subtitle>Earn {detail} through your shareable Sharecut link found on the receipt page.</Subtitle>
      </View>
      <SharecutButton {...button} />
    </View>
  );
}

function BigText({ children }: PropsWithChildren) {
  const { palette } = useEventPageContext();
  return (
    <Header variants={['h4']} style={{ color: palette.textPrimary }}>
      {children}
    </Header>
  );
}

function Subtitle({ children }: PropsWithChildren) {
  const { palette } = useEventPageContext();
  return (
    <Paragraph variants="xs" style={{ color: toRGBA(palette.textSecondary, 0.75) }}>
      {children}
    </Paragraph>
  );
}

type ButtonProps = Omit<Props, 'offer' | 'cta' | 'backgroundColorClassName'>;

/** People who came by a Sharecut playlist may share at once; everybody else buys first. */
function SharecutButton({ onPressCreateLink, onPressBuyTickets, isButtonLoading }: ButtonProps) {
  const { value: mayCreateLink } = useSharecutExperiment();
  return (
    <EventPageButton.AuthRequired
      usePrimaryColor
      withHaptic
      variant="noShadow"
      disabled={isButtonLoading}
      loading={isButtonLoading}
      mixpanelParams={{ eventName: 'Mobile-  Sharecut Button - Event Page' }}
      authModalPresentation={{
        title: mayCreateLink ? 'Sign in to create your link' : 'Sign in to secure tickets',
        subtitle: 'Log in or create an account to get started',
      }}
      onPress={mayCreateLink ? onPressCreateLink : onPressBuyTickets}
    >
      {mayCreateLink ? 'Create your link' : 'Get Tickets'}
    </EventPageButton.AuthRequired>
  );
}
