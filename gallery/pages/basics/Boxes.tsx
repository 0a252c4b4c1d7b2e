/*
 * Shows the layout primitives around plain shapes, mostly the same three squares, so that a
 * difference between specimens comes from the container and not from its content.
 */
import { View } from 'react-native';
import { SeparatorLine } from '@/ui/foundation/layout/SeparatorLine';
import { Center, Column, Row, Stack } from '@/ui/foundation/layout/stacks';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Specimen } from '../../Specimen';

/**
 * The sizes are unequal so that alignment across a row is visible; equal squares would look the
 * same at the start and at the end. They are also distinct, which lets the size serve as key.
 * React elements are mere descriptions, so the same array can be rendered in several containers.
 */
const boxes = [24, 40, 32].map((size) => (
  <View key={size} className="rounded bg-primary/40" style={{ width: size, height: size }} />
));
/**
 * The border shows how far each container extends, which the squares alone would not reveal.
 */
const frame = 'rounded border border-input p-1';

/**
 * The bars in the Column have a height but no width, so they show up only if the column stretches
 * them. Each Center is given more height than its 24-point square, which leaves room to tell the
 * axes apart.
 */
export const Boxes = () => (
  <>
    <Specimen name="Stack">
      <Stack className={frame}>{boxes}</Stack>
    </Specimen>
    <Specimen name="Row · Row between · Row evenly, at the end">
      <Row className={frame}>{boxes}</Row>
      <Row justify="between" className={frame}>
        {boxes}
      </Row>
      <Row justify="evenly" align="end" className={frame}>
        {boxes}
      </Row>
    </Specimen>
    <Specimen name="Column stretches">
      <Column gap={1} className={frame}>
        <View className="h-4 rounded bg-primary/40" />
        <View className="h-4 rounded bg-primary/40" />
      </Column>
    </Specimen>
    <Specimen name="Center: both, x, y">
      <Row>
        {(['both', 'x', 'y'] as const).map((axis) => (
          <Center key={axis} axis={axis} className="h-20 flex-1 rounded border border-input">
            {boxes[0]}
          </Center>
        ))}
      </Row>
    </Specimen>
    <Specimen name="SeparatorLine">
      <View style={{ backgroundColor: Colors.black, padding: 12 }}>
        <Paragraph>Above</Paragraph>
        <SeparatorLine.Default />
        <Paragraph>Between</Paragraph>
        <SeparatorLine direction="horizontal" thickness={1} color={Colors.grey} length="50%" />
        <View style={{ flexDirection: 'row' }}>
          <Paragraph>Left</Paragraph>
          <SeparatorLine direction="vertical" thickness={1} color={Colors.grey} />
          <Paragraph>Right</Paragraph>
        </View>
      </View>
    </Specimen>
  </>
);
