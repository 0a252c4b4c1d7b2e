import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { PillButton } from '@/ui/controls/small-buttons/PillButton';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { ShrinkToFit } from '@/ui/foundation/text/ShrinkToFit';
import { Colors } from '@/ui/foundation/tokens/colors';
import { DoorTextSize } from '@/ui/foundation/tokens/doorLook';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import type { TutorialStep } from './tutorialSteps';

const LEFT_SWIPE_SENSETIVITY = 40;
const RIGHT_SWIPE_SENSETIVITY = -40;

interface Props {
  items: TutorialStep[];
  walkThroughItemChanged?: (index: number) => void;
  walkThroughExit?: () => void;
}

export function TapToPayEducation({ items, walkThroughItemChanged, walkThroughExit }: Props) {
  const [currentIndex, setCurrentIndex] = useState(0);
  const { imageUrl, title, description } = items[currentIndex];
  const isLast = currentIndex === items.length - 1;

  function move(by: 1 | -1) {
    const index = currentIndex + by;
    if (!items[index]) return;
    setCurrentIndex(index);
    walkThroughItemChanged?.(index);
  }
  const swipe = useSwipe((travel) => {
    if (travel > LEFT_SWIPE_SENSETIVITY) move(-1);
    if (travel < RIGHT_SWIPE_SENSETIVITY) move(1);
  });

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View collapsable={false} style={styles.column}>
        <View style={styles.picture}>
          <VexoImage
            source={{ uri: imageUrl }}
            transformOptions={{ width: 1000 }}
            contentFit="cover"
            style={StyleSheet.absoluteFill}
          />
        </View>
        <View style={styles.texts}>
          <ShrinkToFit isCentered>
            <Paragraph role="heading" variants={['xl', 'center']} style={styles.title}>
              {title}
            </Paragraph>
          </ShrinkToFit>
          <PaginationBar currentIndex={currentIndex} length={items.length} />
          <View style={styles.description}>
            <Paragraph variants={['large', 'center', 'grey']}>{description}</Paragraph>
          </View>
          <PillButton textVariants={['bold']} style={styles.button} onPress={isLast ? walkThroughExit : () => move(1)}>
            {isLast ? 'Get Started' : 'Next'}
          </PillButton>
        </View>
      </View>
    </GestureDetector>
  );
}

/** A swipe is measured from where the finger came down: the pan's own travel begins only once it is recognised. */
function useSwipe(onSwipe: (travel: number) => void) {
  const start = useRef(0);
  return Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-10, 10])
    .failOffsetY([-20, 20])
    .onBegin(({ absoluteX }) => {
      start.current = absoluteX;
    })
    .onEnd(({ absoluteX }) => onSwipe(absoluteX - start.current));
}

const PaginationBar = ({ currentIndex, length }: { currentIndex: number; length: number }) => (
  <View style={styles.bars}>
    {Array.from({ length }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place in the row
      <View key={index} style={[styles.bar, index === currentIndex && styles.current]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  column: { flexGrow: 1, gap: Spacing.L, paddingHorizontal: Spacing.L, backgroundColor: Colors.black },
  picture: {
    flexGrow: 4,
    minHeight: 160,
    overflow: 'hidden',
    borderRadius: BorderRadius.M,
    backgroundColor: Colors.backgroundDarker,
    pointerEvents: 'none',
  },
  texts: { flexGrow: 1, gap: Spacing.M, paddingBottom: Spacing.M, justifyContent: 'space-evenly' },
  title: { fontSize: DoorTextSize.tutorialTitle },
  bars: { flexDirection: 'row', justifyContent: 'center' },
  bar: { width: 26, height: 2, marginHorizontal: 3, borderRadius: BorderRadius.S, backgroundColor: Colors.grey },
  current: { backgroundColor: Colors.white },
  description: { minHeight: 130, justifyContent: 'center' },
  button: { marginHorizontal: Spacing.M },
});
