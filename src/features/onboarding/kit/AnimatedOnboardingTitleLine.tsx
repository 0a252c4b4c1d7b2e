import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';
import { OnboardingText } from '@/ui/foundation/tokens/onboardingLook';
import { useScreenIsBiggerThan } from './breakpoints';
import { INITIAL_TITLE_DELAY, RiseIn, WORD_ANIMATION_DELAY, WORD_ANIMATION_DURATION } from './entrance';

interface Props {
  text: string;
  /** The place of the line's first word among all words of the title. */
  startIndex: number;
  color: string;
}

/** A title that shows word by word. Screen readers get it in one piece. */
export function AnimatedOnboardingTitleLine({ text, startIndex, color }: Props) {
  const isWide = useScreenIsBiggerThan('lg');
  const words = text.split(' ').map((word, place) => ({ word, index: startIndex + place, key: `${word}-${place}` }));
  return (
    <View accessible role="heading" aria-label={text} className={cn('flex-row flex-wrap', isWide && 'justify-center')}>
      {words.map(({ key, word, index }) => (
        <AnimatedWord key={key} word={word} index={index} color={color} />
      ))}
    </View>
  );
}

function AnimatedWord({ word, index, color }: { word: string; index: number; color: string }) {
  const size = useResponsiveTitleSize();
  return (
    <RiseIn delay={INITIAL_TITLE_DELAY + index * WORD_ANIMATION_DELAY} duration={WORD_ANIMATION_DURATION} distance={20}>
      <Text
        allowFontScaling={false}
        className="font-display-medium"
        style={[styles.tails, size, { color }]}
      >{`${word} `}</Text>
    </RiseIn>
  );
}

function useResponsiveTitleSize() {
  const scale = Math.min(1, Math.max(0.75, useWindowDimensions().width / 393));
  const { fontSize, lineHeight, letterSpacing } = OnboardingText.title;
  return {
    fontSize: Math.round(fontSize * scale),
    lineHeight: Math.round(lineHeight * scale),
    letterSpacing: letterSpacing * scale,
  };
}

// A line lower than its letters would cut off their tails.
const styles = StyleSheet.create({ tails: { paddingBottom: 12, marginBottom: -12 } });
