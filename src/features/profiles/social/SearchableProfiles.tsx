import { Search, UserRound } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { hasEveryWord } from '@/domain/text';
import type { SocialProfile } from '@/features/follows/SocialProfile';
import type { SocialProfileList } from '@/features/follows/SocialProfileList';
import { SearchBar } from '@/ui/foundation/forms/SearchBar';
import { SeparatorLine } from '@/ui/foundation/layout/SeparatorLine';
import { ListEmptyPlaceholderCustom } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { SocialList } from './socialLists';

type Notice = { title: string; subtitle: string };

interface Props {
  list: SocialList;
  List: typeof SocialProfileList.Group;
  placeholder: string;
  errorTitle: string;
  noMatch: Notice;
  empty: Notice;
  withSeparator?: boolean;
  ListFooterComponent?: ReactNode;
}

/** One of the user's own lists under a search field. */
export function SearchableProfiles({
  list,
  List,
  placeholder,
  errorTitle,
  noMatch,
  empty,
  withSeparator,
  ListFooterComponent,
}: Props) {
  const { control, setValue } = useForm({ defaultValues: { search: '' } });
  const search = useWatch({ control, name: 'search' });
  const Visual = search ? Search : UserRound;

  return (
    <View style={styles.page}>
      <View style={styles.search}>
        <SearchBar control={control} name="search" placeholder={placeholder} onClear={() => setValue('search', '')} />
      </View>
      {withSeparator && <SeparatorLine.Default />}
      <List
        profiles={searchSocialProfiles(list.data?.asSocialProfiles ?? [], search)}
        search={search}
        failure={failureOf(list, { title: errorTitle, retryText: 'Retry' })}
        loading={!list.data}
        numSkeleton={1}
        SkeletonComponent={<ListSpinner />}
        EmptyComponent={
          <ListEmptyPlaceholderCustom
            visual={<Visual size={50} color={Colors.grey} />}
            {...(search ? noMatch : empty)}
          />
        }
        ListFooterComponent={ListFooterComponent}
      />
    </View>
  );
}

export const ListSpinner = () => (
  <ActivityIndicator size="large" color={Colors.white} aria-label="Loading" style={styles.spinner} />
);

const searchSocialProfiles = (profiles: SocialProfile[], search: string) =>
  profiles.filter(({ name, handle }) => hasEveryWord(`${name} ${handle}`, search));

const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { paddingHorizontal: Spacing.XL, paddingVertical: Spacing.L },
  spinner: { margin: Spacing.XXL },
});
