import { useNavigation } from 'expo-router';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TapToPayNotSetup } from '@/domain/money/payments';
import { OncePermissionsAreKnown } from '@/features/permissions/FullPageRequirePermissions';
import { RequirePermissions } from '@/features/permissions/RequirePermissions';
import { TapToPaySlider } from '@/features/tap-to-pay/TapToPaySlider';
import { useTapToPayData } from '@/features/tap-to-pay/useTapToPayData';
import { useTapToPayStateForGroup, useUpdateGroupTapToPayState } from '@/features/tap-to-pay/useTapToPayStateForGroup';
import { SellAtTheDoorValidationFailureCode } from '@/features/tap-to-pay/validation';
import { settings } from '@/platform/device/settings';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useNavigateToTapToPayEducation } from '@/shell/navigation/go/organizer';
import { useGroupSearchParams, useTapToPaySettingsPageParams } from '@/shell/navigation/params/organizer';
import { Page } from '@/shell/page/Page';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';
import { PageScrollView } from '@/ui/controls/page-lists/PageScrollView';
import { LabeledInputPreview } from '@/ui/controls/settings/LabeledInputPreview';
import { SettingsDivider, SettingsItem, SettingsSection } from '@/ui/controls/settings/SettingsSection';
import { PillButton } from '@/ui/controls/small-buttons/PillButton';
import { TabBarSpacingView } from '@/ui/foundation/layout/TabBarSpacingView';
import { LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { HelpArticleLink } from './setup/HelpArticleLink';
import { IPPNeedsSetupAndroidView } from './setup/IPPNeedsSetupAndroidView';
import { TapToPaySetupBottomSheet } from './setup/TapToPaySetupBottomSheet';

/** Switches In-Person Payments for a whole organization, and sets up its first reader. */
export const TapToPayPage = () => (
  <OncePermissionsAreKnown>
    <Page headerTitle="In-Person Payments" headerTransparent>
      <PageScrollView contentContainerStyle={styles.content}>
        <RequirePermissions
          usePathParams
          requiredPermissions={['edit_group_settings']}
          noPermissionComponent={
            <Paragraph variants={['medium', 'center', 'margin']}>
              You don't have permission to manage In-Person Payments.
            </Paragraph>
          }
        >
          {() => <TapToPayPageContent />}
        </RequirePermissions>
        <TabBarSpacingView />
      </PageScrollView>
    </Page>
  </OncePermissionsAreKnown>
);

function TapToPayPageContent() {
  const { groupId } = useGroupSearchParams();
  const { openSetupSheet } = useTapToPaySettingsPageParams();
  const { trackEvent } = useMixpanel();
  const navigation = useNavigation();
  const openTutorial = useNavigateToTapToPayEducation({ groupId });
  const [isOpen, setOpen] = useState(openSetupSheet);
  const { groupData, isFetchingGroup, groupFailure } = useTapToPayData({ groupId });
  const state = useTapToPayStateForGroup({
    groupId,
    groupData,
    isFetchingGroup,
    onTapToPaySetupBegin: () => setOpen(true),
    onTapToPaySetupComplete() {
      // The sheet closes here: were the write refused, it would come back over the tutorial.
      setOpen(false);
      void trackEvent({ eventName: 'Mobile- Finish Onboarding - In Person Payments' });
      if (navigation.isFocused()) openTutorial();
    },
  });

  if (state.validationData.failureCode === SellAtTheDoorValidationFailureCode.PLATFORM) {
    return <IPPNeedsSetupAndroidView groupId={groupId} />;
  }
  return (
    <>
      {groupFailure && <LoadFailure {...groupFailure} />}
      <SettingsSection className="">
        <SettingsItem>
          <TapToPaySlider {...state} />
        </SettingsItem>
        <SettingsDivider />
        <SettingsItem>
          <LabeledInputPreview label="In-Person Payments Tutorial" onPress={openTutorial} />
        </SettingsItem>
      </SettingsSection>
      <Paragraph variants="medium" style={styles.explanation}>
        When first enabling this feature, it will be switched on for all of your events. You can additionally manage
        this setting in each event.{'\n\n'}For additional information, <HelpArticleLink variants={['medium']} />
      </Paragraph>
      {settings.profile === 'local' && <DevControls groupId={groupId} />}
      <TapToPaySetupBottomSheet state={state} isOpen={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}

function DevControls({ groupId }: { groupId: string }) {
  const { safeGoBack } = useSafeGoBack();
  const { mutate, isPending } = useUpdateGroupTapToPayState({ onSuccess: safeGoBack });
  return (
    <SettingsSection className="">
      <SettingsItem>
        <Paragraph variants={['small', 'center']}>In-Person Payments Dev Controls</Paragraph>
      </SettingsItem>
      <SettingsDivider />
      <SettingsItem className="my-3">
        <PillButton loading={isPending} onPress={() => mutate({ groupId, tapToPayState: TapToPayNotSetup })}>
          Reset Group Tap to Pay State
        </PillButton>
      </SettingsItem>
    </SettingsSection>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing['3XL'], paddingHorizontal: Spacing.XL },
  explanation: { paddingHorizontal: Spacing.XS },
});
