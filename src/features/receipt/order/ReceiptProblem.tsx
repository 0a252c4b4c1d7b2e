import { View } from 'react-native';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  title: string;
  message: string;
  eventUrl?: string;
  isUsingShortLink: boolean;
}

/** Says why there is no receipt to show. */
export function ReceiptProblem({ title, message, eventUrl, isUsingShortLink }: Props) {
  const router = useSafeRouter();
  const eventPage = `/${isUsingShortLink ? 'f' : 'e'}/${eventUrl}`;
  return (
    <View style={{ alignItems: 'center', gap: Spacing.XL, padding: Spacing.XXL }}>
      <Header role="heading" variants={['h5', 'center']}>
        {title}
      </Header>
      <Paragraph variants={['center', 'xs']}>{message}</Paragraph>
      <LegacyButton onPress={() => router.push(eventUrl ? eventPage : '/explore')}>
        {eventUrl ? 'Back to Event Page' : 'Explore Events'}
      </LegacyButton>
    </View>
  );
}
