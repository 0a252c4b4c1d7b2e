import { useForm, useWatch } from 'react-hook-form';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SearchBar } from '@/ui/foundation/forms/SearchBar';
import { LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { Colors } from '@/ui/foundation/tokens/colors';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';
import { useGetContactsList } from '../useContactsData';
import { ContactsListBody } from './ContactsListBody';

/** The people of one's address book: to follow those who are here, and to invite the others. */
export function ContactsList() {
  const { control, setValue } = useForm({ defaultValues: { search: '' } });
  const search = useWatch({ control, name: 'search' });
  const list = useGetContactsList(search);

  return (
    <View style={styles.sheet}>
      <View style={styles.search}>
        <SearchBar
          control={control}
          name="search"
          placeholder="Search Contacts"
          onClear={() => setValue('search', '')}
        />
      </View>
      {list.isError && (
        <LoadFailure
          title="Something went wrong fetching your contacts."
          retryText="Retry"
          onRetry={list.getAccounts}
          style={styles.failure}
        />
      )}
      {list.isLoading && (
        <ActivityIndicator size="large" color={Colors.white} aria-label="Loading" style={styles.wait} />
      )}
      {list.isSuccess && <ContactsListBody search={search} accounts={list.accounts} contacts={list.contacts} />}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  search: { paddingHorizontal: Spacing.XL, paddingBottom: Spacing.L },
  failure: { flexGrow: 0 },
  wait: { height: normalize(200) },
});
