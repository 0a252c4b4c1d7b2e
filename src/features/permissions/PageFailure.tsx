import { Sailboat } from 'lucide-react-native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getErrorCode } from '@/services/api/errors';
import { happened } from '@/services/api/happened';
import { NativeHeader } from '@/shell/page/NativeHeader';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';
import { LoadFailure, type LoadFailureProps } from '@/ui/foundation/loading/LoadFailure';
import { EventVisualsLoader } from '@/ui/foundation/loading/VexoLoader';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

/** Whether the server has refused this user. Its word counts over the gates', and over what the cache still holds. */
export const isForbidden = (error: unknown) => getErrorCode(error) === 'FORBIDDEN';

/** Stands in the place of an organizer's whole page, header included, when its record did not come. */
export const PageFailure = (failure: LoadFailureProps) =>
  isForbidden(failure.error) ? (
    <NoPermissionPage />
  ) : (
    <>
      <NativeHeader headerTransparent />
      <LoadFailure {...failure} />
    </>
  );

/** Stands in the place of an organizer's whole page until it can be drawn, with a way back. */
export const PageLoading = () => (
  <>
    <NativeHeader headerTransparent />
    <EventVisualsLoader />
  </>
);

export const NoPermissionPage = ({ useParentNavigation }: { useParentNavigation?: boolean }) => (
  <>
    <NativeHeader headerTransparent hideBackButton useParentNavigation={useParentNavigation} />
    <FullPageNoPermissionComponent />
  </>
);

export function FullPageNoPermissionComponent({
  permissionMessage = "Sorry, you don't have permission to view this page.",
}: {
  permissionMessage?: string;
}) {
  const { safeGoBack } = useSafeGoBack();
  // Who was taken off a team would be led back to its organization.
  useEffect(() => void happened('accessRefused'), []);
  return (
    <View style={styles.page}>
      <Sailboat size={80} strokeWidth={1} color={Colors.white} />
      <Paragraph variants={['center', 'medium']}>{permissionMessage}</Paragraph>
      <LegacyButton variant="outline" onPress={safeGoBack}>
        Go Back
      </LegacyButton>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing['3XL'], padding: Spacing['4XL'] },
});
