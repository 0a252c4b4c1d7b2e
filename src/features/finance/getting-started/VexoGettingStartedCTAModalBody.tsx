import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGetMultiSessionEvent } from '@/features/event-data/useGetMultiSessionEvent';
import { MultiSessionEventPageContent } from '@/features/series/MultiSessionEventPageContent';
import { PageWrapperContextProvider } from '@/ui/foundation/layout/PageWrapperContext';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

export type GettingStartedConfig = {
  Icon: ComponentType<{ width: number; height: number; color: string }>;
  title: string;
  description: string;
  mseUrl: string;
};

type Props = { config: GettingStartedConfig; onClose: () => void };

export function VexoGettingStartedCTAModalBody({ config: { Icon, title, description, mseUrl }, onClose }: Props) {
  const { height } = useDimensions();
  const series = useGetMultiSessionEvent({ url: mseUrl }, { enabled: !!mseUrl });
  return (
    <View style={styles.screen}>
      <View style={[styles.card, { height: height * 0.8 }]}>
        <View style={styles.icon}>
          <Icon width={40} height={40} color={Colors.primary} />
        </View>
        <Header role="heading" aria-level={2} variants={['h2', 'center']}>
          {title}
        </Header>
        <Paragraph variants={['small', 'center']}>{description}</Paragraph>
        <View style={styles.sessions}>
          <PageWrapperContextProvider>
            <MultiSessionEventPageContent apiResponse={series} onAsyncEdit={() => {}} onListItemPress={onClose} />
          </PageWrapperContextProvider>
        </View>
        <LegacyButton onPress={onClose}>Close</LegacyButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center' },
  card: {
    gap: Spacing.M,
    padding: Spacing.L,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.primary,
    backgroundColor: Colors.black,
  },
  icon: { alignSelf: 'center' },
  // The sessions are at least 300 high where there is room. A small phone has less, so that "Close" stays on the card.
  sessions: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 300,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.systemGray3,
  },
});
