import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useDropdownAnimation } from '@/ui/controls/dropdown/useDropdownAnimation';

/** How long the typing has to pause before a song or a film is searched for. */
export const SEARCH_PAUSE = 1000;
export const FULL_RESULTS_HEIGHT = 160;

/** What a search has found, dropping down below its field. */
export function SearchResults({ isOpen, height, children }: PropsWithChildren<{ isOpen: boolean; height: number }>) {
  const { setIsExtended, dropdownOnLayout, dropdownAnimatedStyle } = useDropdownAnimation({
    dropdownAnimationDurationMs: 350,
  });
  const openTo = useEffectEvent(dropdownOnLayout);
  useEffect(() => {
    if (isOpen) openTo(height);
    setIsExtended(isOpen);
  }, [isOpen, height, setIsExtended]);

  return (
    <Animated.View style={[styles.clip, dropdownAnimatedStyle]}>
      {isOpen && (
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          {children}
        </ScrollView>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ clip: { overflow: 'hidden' }, content: { flexGrow: 1 } });
