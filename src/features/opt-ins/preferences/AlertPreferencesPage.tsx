import { Bell, UserRound } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { formatPhoneNumber_Legacy } from '@/domain/phone';
import { retryFailedReads } from '@/services/api/queryClient';
import { Page } from '@/shell/page/Page';
import { BackButton } from '@/ui/controls/header/BackButton';
import { PageScrollView } from '@/ui/controls/page-lists/PageScrollView';
import { SettingsDivider, SettingsItem, SettingsSectionContent } from '@/ui/controls/settings/SettingsSection';
import { TabBarSpacingView } from '@/ui/foundation/layout/TabBarSpacingView';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { Skeleton } from '@/ui/foundation/media/skeletons';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';
import { Colors } from '@/ui/foundation/tokens/colors';
import { RoundPicture } from './SettingItemButton';

const TITLE = 'Alert Preferences';

const Body = ({ children }: PropsWithChildren) => (
  <PageScrollView>
    <View className="gap-4 p-3">{children}</View>
    <TabBarSpacingView />
  </PageScrollView>
);

export const AlertPreferencesPage = ({ children }: PropsWithChildren) => (
  <Page headerTitle={TITLE} rightIcon={<Bell size={24} color={Colors.grey} />}>
    <Body>{children}</Body>
  </Page>
);

/** The page while it loads: blank panels for the card, for the switch, and for the checks if the page has them. */
export const AlertPreferencesLoading = ({ hasChecks = false }) => (
  <Page headerTitle={TITLE}>
    <Body>
      <Skeleton role="progressbar" aria-label="Loading" className="gap-4 bg-transparent">
        <SettingsSectionContent className="h-36" />
        <SettingsSectionContent>
          <SettingsItem />
        </SettingsSectionContent>
        {hasChecks && (
          <SettingsSectionContent>
            <SettingsItem />
            <SettingsDivider />
            <SettingsItem />
          </SettingsSectionContent>
        )}
      </Skeleton>
    </Body>
  </Page>
);

export const AlertPreferencesError = () => (
  <Page leftIcon={<BackButton />}>
    <ListEmptyPlaceholder
      title="There was a problem getting your settings"
      subtitle="Please try again later"
      ctaText="Try again"
      ctaHandler={retryFailedReads}
      visual={<UserRound size={40} color={Colors.grey} />}
      style={{ flex: 1 }}
    />
  </Page>
);

type Props = { name: string; imgUri?: string; phone?: string; className?: string };

export const AlertPreferencesAccountCard = ({ name, imgUri = '', phone, className }: Props) => (
  <SettingsSectionContent className={cn('items-center gap-1 p-4', className)}>
    <RoundPicture uri={imgUri} size={50} />
    <Text className="mt-1 text-center font-sans-medium text-lg text-white">{name}</Text>
    {!!phone && <Text className="text-gray-500 text-sm">{formatPhoneNumber_Legacy(phone)}</Text>}
  </SettingsSectionContent>
);
