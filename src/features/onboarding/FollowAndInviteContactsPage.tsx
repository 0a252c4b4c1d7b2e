import { useState } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';
import { pluralize } from '@/domain/text';
import { useContactsData } from '@/features/contacts/useContactsData';
import { useContactsPermission } from '@/features/contacts/useContactsPermission';
import type { InvitableContact, SocialProfile } from '@/features/follows/SocialProfile';
import { Tabs, TabsContent, TabsList, TabsTrigger } from '@/ui/foundation/layout/Tabs';
import { LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { Text } from '@/ui/foundation/text/Text';
import { FollowList, InviteList } from './contacts/ContactLists';
import { useOnboardingStep } from './flow/useOnboardingStep';
import { AnimatedOnboardingButtonContainer } from './kit/AnimatedOnboardingButtonContainer';
import { FormStepPage } from './kit/FormStepPage';
import { OnboardingScreenLayout } from './kit/OnboardingScreenLayout';

export function FollowAndInviteContactsPage() {
  const { counter, complete } = useOnboardingStep('FollowAndInviteContacts');
  return (
    <FormStepPage counter={counter}>
      <FollowAndInviteContacts onDone={complete} />
    </FormStepPage>
  );
}

function titleOf(tab: string, friends: number) {
  if (tab === 'invite') return 'invite your friends';
  return friends ? `${friends} ${pluralize('friend', friends)} on Vexo` : 'no friends here yet';
}

function FollowAndInviteContacts({ onDone }: { onDone: () => void }) {
  const [tab, setTab] = useState('follow');
  const { permissionStatus, requestContactsPermission, openSettings } = useContactsPermission();
  const data = useContactsData({ enabled: permissionStatus === 'granted' });
  const isRefused = !!permissionStatus && permissionStatus !== 'granted';

  async function askAgain() {
    const { granted } = await requestContactsPermission();
    if (!granted && permissionStatus === 'denied') await openSettings();
  }

  function body() {
    const title = 'Error loading contacts';
    if (isRefused) return <LoadFailure title={title} onRetry={askAgain} />;
    if (data.isError) return <LoadFailure title={title} error={data.error} onRetry={data.getAccounts} />;
    if (!data.isSuccess) return null;
    return (
      <FollowAndInviteContactsBody tab={tab} onChangeTab={setTab} accounts={data.accounts} contacts={data.contacts} />
    );
  }

  return (
    <OnboardingScreenLayout
      disableSafeArea
      title={data.isSuccess && !isRefused ? titleOf(tab, data.accounts.length) : ''}
      bodyClassName="h-auto flex-1 pt-3"
      body={body()}
      footer={<AnimatedOnboardingButtonContainer primaryButtonText="Continue" onPressPrimaryButton={onDone} />}
    />
  );
}

interface BodyProps {
  tab: string;
  onChangeTab: (tab: string) => void;
  accounts: SocialProfile[];
  contacts: InvitableContact[];
}

function FollowAndInviteContactsBody({ tab, onChangeTab, accounts, contacts }: BodyProps) {
  return (
    <Animated.View entering={FadeIn.duration(300)} style={{ flex: 1 }}>
      {accounts.length ? (
        <Tabs variant="ghost" value={tab} onValueChange={onChangeTab} className="flex-1">
          <TabsList className="w-full">
            <TabsTrigger value="follow" className="min-h-11 flex-1 px-1">
              <Text>Follow friends</Text>
            </TabsTrigger>
            <TabsTrigger value="invite" className="min-h-11 flex-1 px-1">
              <Text>Invite friends</Text>
            </TabsTrigger>
          </TabsList>
          <TabsContent value="follow" className="flex-1">
            <FollowList accounts={accounts} />
          </TabsContent>
          <TabsContent value="invite" className="flex-1">
            <InviteList contacts={contacts} />
          </TabsContent>
        </Tabs>
      ) : (
        <InviteList contacts={contacts} />
      )}
    </Animated.View>
  );
}
