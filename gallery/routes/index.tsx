import { Link, useGlobalSearchParams } from 'expo-router';
import { Pressable, ScrollView } from 'react-native';
import { Text } from '@/ui/foundation/text/Text';
import { pages } from '../pages';

export default function GalleryIndex() {
  const { theme = 'dark' } = useGlobalSearchParams<{ theme?: string }>();
  return (
    <ScrollView contentContainerClassName="px-4 py-2">
      {Object.keys(pages).map((name) => (
        <Link key={name} href={`/${name}?theme=${theme}`} asChild>
          <Pressable role="link" className="min-h-12 justify-center border-border border-b">
            <Text variant="h5">{name}</Text>
          </Pressable>
        </Link>
      ))}
    </ScrollView>
  );
}
