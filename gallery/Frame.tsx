/*
 * The theme lives in the URL rather than in component state. Each render reads it from the query
 * and hands it to ScopedTheme; the button only rewrites the parameter, and the new value comes
 * back through the same read.
 */
import { Link, useGlobalSearchParams, usePathname, useRouter } from 'expo-router';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { ScopedTheme } from '@/ui/foundation/tokens/ThemeProvider';

/** The surface behind every page, with the switch between dark and light. `?theme=light` opens a page in light. */
export function Frame({ children }: PropsWithChildren) {
  // Only the exact value 'light' gives light; a missing or misspelt parameter falls back to dark.
  const theme = useGlobalSearchParams().theme === 'light' ? 'light' : 'dark';
  const router = useRouter();
  // The path comes without the query, so '/' means the index in either theme. Only the first slash
  // is replaced: '/basics/Blur' becomes 'Gallery / basics/Blur'.
  const path = usePathname();
  // The button is labelled with the theme it leads to, not the current one.
  const other = theme === 'light' ? 'dark' : 'light';
  return (
    <ScopedTheme theme={theme}>
      <View className="flex-1 bg-background">
        <View className="h-11 flex-row items-center justify-between border-border border-b px-4">
          <Link href={`/?theme=${theme}`} asChild>
            <Pressable role="link" className="h-11 justify-center">
              <Text variant="small">{path === '/' ? 'Gallery' : `Gallery ${path.replace('/', '/ ')}`}</Text>
            </Pressable>
          </Link>
          <Pressable role="button" className="h-11 justify-center" onPress={() => router.setParams({ theme: other })}>
            <Text variant="muted">{other === 'light' ? 'Light' : 'Dark'}</Text>
          </Pressable>
        </View>
        {children}
      </View>
    </ScopedTheme>
  );
}
