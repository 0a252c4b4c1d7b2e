import { StyleSheet } from 'react-native';
import { alert } from '@/platform/dialogs/alert';
import { Page } from '@/shell/page/Page';
import { PageScrollView } from '@/ui/controls/page-lists/PageScrollView';
import { haptic } from '@/ui/foundation/press/haptics';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { useDeleteOwnAccount } from './settings/useDeleteOwnAccount';

export function AdvancedAccountSettings() {
  const deleteOwnAccount = useDeleteOwnAccount();

  function ask() {
    haptic('heavy');
    alert(
      'Are you sure?',
      'This will permanently delete your Vexo account and your tickets, without a refund. This cannot be undone.',
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Delete', style: 'destructive', onPress: deleteOwnAccount },
      ],
    );
  }

  return (
    <Page headerTitle="Advanced Settings">
      <PageScrollView contentContainerStyle={styles.content}>
        <LegacyButton
          variant="outline"
          mixpanelParams={{ eventName: 'Mobile-  Delete Account Click-  Advanced Settings' }}
          onPress={ask}
        >
          Delete your account
        </LegacyButton>
      </PageScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: Spacing.XL, paddingHorizontal: Spacing.L } });
