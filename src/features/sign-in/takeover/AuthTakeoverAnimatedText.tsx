import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { ShrinkToFit } from '@/ui/foundation/text/ShrinkToFit';
import { Text } from '@/ui/foundation/text/Text';

const WORDS = [
  'world',
  'secret rave',
  'run club',
  'art show',
  'jazz night',
  'yoga class',
  'concert',
  'clay date',
  'pop-up',
  'bar crawl',
  'paint & sip',
  'festival',
];
/** How far letters hang below their line. */
const TAILS = 8;
const WORD_MS = 2000;
const SPRING = { mass: 1, stiffness: 60, damping: 13.5 };
/** How far a word leaves its line, in heights of the line, beyond which letters reach a little. */
const OUTSIDE = -1.3;

type Props = { staticText?: string; rotatingWords?: string[] };

/** Two lines of large type, of which the second tells one thing after the other. */
export function AuthTakeoverAnimatedText({ staticText = 'find your', rotatingWords = WORDS }: Props) {
  const [turn, setTurn] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setTurn((last) => last + 1), WORD_MS);
    return () => clearInterval(timer);
  }, []);

  const word = (index: number) => rotatingWords[index % rotatingWords.length];
  return (
    <View role="heading" aria-label={`${staticText} ${word(0)}`}>
      <FittedLine>{staticText}</FittedLine>
      <View style={styles.words}>
        {[turn - 1, turn].map((index) => (
          <Word key={index} isLeaving={index < turn}>
            {index >= 0 && word(index)}
          </Word>
        ))}
      </View>
    </View>
  );
}

function Word({ isLeaving, children }: PropsWithChildren<{ isLeaving: boolean }>) {
  const offset = useSharedValue(1);
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: `${offset.get() * 100}%` }] }));
  useEffect(() => {
    offset.set(isLeaving ? withTiming(OUTSIDE, { duration: 850 }) : withSpring(0, SPRING));
  }, [isLeaving, offset]);
  return (
    <Animated.View style={[styles.word, style]}>
      <FittedLine>{children}</FittedLine>
    </Animated.View>
  );
}

const FittedLine = ({ children }: PropsWithChildren) => (
  <ShrinkToFit>
    <Text allowFontScaling={false} className="font-display-medium text-7xl text-white lowercase" style={styles.line}>
      {children}
    </Text>
  </ShrinkToFit>
);

const styles = StyleSheet.create({
  words: { height: 80 + TAILS, marginTop: -TAILS, overflow: 'hidden' },
  word: { ...StyleSheet.absoluteFill },
  line: { letterSpacing: -1.56, paddingBottom: TAILS },
});
