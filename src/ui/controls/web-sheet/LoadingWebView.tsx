import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { WebView, type WebViewProps } from '@/platform/views/webView';
import { Button } from '@/ui/foundation/press/Button';
import { Text } from '@/ui/foundation/text/Text';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

/** A web page that stays covered until it can be read, and can be asked for again when it can't be reached. */
export function LoadingWebView(page: Omit<WebViewProps, 'onLoad' | 'onError'>) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  return (
    <View style={styles.page}>
      {state !== 'failed' && <WebView {...page} onLoad={() => setState('shown')} onError={() => setState('failed')} />}
      {state !== 'shown' && (
        <Animated.View exiting={FadeOut} style={styles.cover}>
          {state === 'loading' ? (
            <ActivityIndicator size="small" color={Colors.white} />
          ) : (
            <>
              <Text className="text-center">We can't reach this page. Please check your connection.</Text>
              <Button variant="secondary" onPress={() => setState('loading')}>
                Try again
              </Button>
            </>
          )}
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.L,
    padding: Spacing.XXL,
    backgroundColor: GlobalColors.background,
  },
});
