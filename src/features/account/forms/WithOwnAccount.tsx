import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { type OwnAccount, useGetAccount } from '@/services/api/data/useGetAccount';
import { Page } from '@/shell/page/Page';
import { BackButton } from '@/ui/controls/header/BackButton';
import { failureOf, LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { Colors } from '@/ui/foundation/tokens/colors';

/** A form takes its starting values once, so it is drawn only when the account has arrived. */
export function WithOwnAccount({ children }: { children: (account: OwnAccount) => ReactNode }) {
  const query = useGetAccount();
  if (query.data) return children(query.data.account);
  const failure = failureOf(query);
  return (
    <Page leftIcon={<BackButton />}>
      {failure ? (
        <LoadFailure {...failure} />
      ) : (
        <ActivityIndicator aria-label="Loading" size="large" color={Colors.white} style={styles.spinner} />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ spinner: { flex: 1 } });
