/*
 * Demonstrates a header that grows and shrinks with scrolling. The ScrollView passes its vertical
 * offset to the expander context, which hands back shared values that drive the header's height
 * and the opacity of a line below the title. A button calls the context's scrollToTop, which goes
 * with the ref given to the ScrollView.
 */
import { ScrollView, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import {
  ScrollHeaderExpanderContextProvider,
  useScrollHeaderExpander,
} from '@/ui/controls/ScrollHeaderExpanderContext';
import { Button } from '@/ui/foundation/press/Button';
import { Text } from '@/ui/foundation/text/Text';

const rows = Array.from({ length: 40 }, (_, index) => `Row ${index + 1}`);

function Screen() {
  const { scrollViewRef, onScroll, scrollToTop, headerExpanded, scrollProgress } = useScrollHeaderExpander();
  // Reading the shared value inside the worklet makes it run again on a change; withTiming then
  // glides between 56 and 120 instead of jumping.
  const header = useAnimatedStyle(() => ({ height: withTiming(headerExpanded.get() ? 120 : 56) }));
  // Follows the progress directly, with no timing of its own.
  const line = useAnimatedStyle(() => ({ opacity: scrollProgress.get() }));
  // The title row is held to the bottom edge, so it is the space above it that is clipped as the
  // header shrinks.
  return (
    <View style={{ height: 640 }}>
      <Animated.View className="justify-end overflow-hidden bg-secondary" style={header}>
        <View className="h-14 flex-row items-center justify-between px-4">
          <Text variant="h4">Discover</Text>
          <Button size="sm" onPress={scrollToTop}>
            <Text>To the top</Text>
          </Button>
        </View>
        <Animated.View className="h-px bg-primary" style={line} />
      </Animated.View>
      <ScrollView
        ref={scrollViewRef}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
        contentContainerClassName="gap-2 p-4"
      >
        {rows.map((row) => (
          <Text key={row} className="rounded-lg bg-secondary p-3">
            {row}
          </Text>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Screen has to be a component of its own, because the hook reads a context that must be provided
 * above it.
 */
export const ScrollHeaders = () => (
  <ScrollHeaderExpanderContextProvider>
    <Screen />
  </ScrollHeaderExpanderContextProvider>
);
