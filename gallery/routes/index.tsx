/*
 * Lists the gallery's pages as links under subject headings, and carries the theme from the
 * current address into each link, with dark as the default.
 */
import { Link, useGlobalSearchParams } from 'expo-router';
import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { pages } from '../pages';

/**
 * A heading appears where the subject differs from the entry before, so pages of one subject must
 * stand together in the array. The first entry has no predecessor and gets its heading too.
 */
export default function GalleryIndex() {
  const { theme = 'dark' } = useGlobalSearchParams<{ theme?: string }>();
  return (
    <ScrollView contentContainerClassName="px-4 pb-6">
      {pages.map(({ subject, name }, index) => (
        <Fragment key={name}>
          {subject !== pages[index - 1]?.subject && (
            <Text variant="muted" role="heading" className="pt-6 capitalize">
              {subject}
            </Text>
          )}
          <Link href={`/${name}?theme=${theme}`} asChild>
            <Pressable role="link" className="min-h-12 justify-center border-border border-b">
              <Text variant="h5">{name}</Text>
            </Pressable>
          </Link>
        </Fragment>
      ))}
    </ScrollView>
  );
}
