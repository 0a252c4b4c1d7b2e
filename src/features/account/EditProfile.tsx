import { StyleSheet, View } from 'react-native';
import { fullName } from '@/domain/accounts/fullName';
import type { OwnAccount } from '@/services/api/data/useGetAccount';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { canSubmit } from '@/shell/page/FormPage';
import { Page } from '@/shell/page/Page';
import { SocialMediaLabeledInput } from '@/ui/controls/labeled-input/SocialMediaLabeledInput';
import { PageKeyboardAwareScrollView } from '@/ui/controls/page-lists/PageKeyboardAwareScrollView';
import { SettingsSection } from '@/ui/controls/settings/SettingsSection';
import { FormHeaderButton } from '@/ui/controls/small-buttons/FormHeaderButton';
import { TabBarSpacingView } from '@/ui/foundation/layout/TabBarSpacingView';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { PreviewRow, Section } from './forms/rows';
import { WithOwnAccount } from './forms/WithOwnAccount';
import { PictureBlock } from './profile/PictureBlock';
import { useEditProfileForm } from './profile/useEditProfileForm';
import { useProfilePictureUpload } from './useProfilePictureUpload';

const PLATFORMS = ['instagram', 'twitter', 'linkedIn'] as const;

export function EditProfile() {
  const { trackEditProfileScreenView } = useTrackRudderStackEvent();
  useAppHasEnteredFromBackground({ onEntered: () => void trackEditProfileScreenView() });
  return <WithOwnAccount>{(account) => <EditProfileComponent account={account} />}</WithOwnAccount>;
}

function EditProfileComponent({ account }: { account: OwnAccount }) {
  const { push } = useSafeRouter();
  const { control, formState, save, setAvi } = useEditProfileForm(account);
  const picture = useProfilePictureUpload(setAvi);
  const canSave = canSubmit(formState);
  const isSaved = !canSave && !picture.isUploading;

  return (
    <Page
      headerTitle="Edit Profile"
      useSafeArea={false}
      rightIcon={<FormHeaderButton text={isSaved ? 'Saved' : 'Save'} disabled={!canSave} onDonePress={save} />}
    >
      <PageKeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <PictureBlock accountAvi={account.avi} picture={picture} />
        <Section title="General">
          <PreviewRow label="Name" value={fullName(account)} onPress={() => push('/account/editProfile/changeName')} />
          <PreviewRow
            label="Username"
            value={account.username}
            onPress={() => push('/account/editProfile/changeUsername')}
          />
          <PreviewRow label="Bio" value={account.profile.bio} onPress={() => push('/account/editProfile/changeBio')} />
        </Section>
        <SettingsSection title="Social">
          <View style={styles.socials}>
            {PLATFORMS.map((platform) => (
              <SocialMediaLabeledInput
                key={platform}
                platform={platform}
                name={platform}
                control={control}
                formState={formState}
                labelVariants="medium"
              />
            ))}
          </View>
        </SettingsSection>
        <TabBarSpacingView />
      </PageKeyboardAwareScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.XL, paddingTop: Spacing.L },
  socials: { gap: Spacing.L, padding: Spacing.L },
});
