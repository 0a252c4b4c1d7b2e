/*
 * Shows chips as a single choice, in their sizes and states, then legacy chips on the dark
 * backdrop and badges in their variants. The date chips keep their own selection and report
 * nothing, while the other foundation chips go through a wrapper that reports a press with the
 * chip's children. The legacy chips and badges are given no handler.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Badge } from '@/ui/foundation/press/Badge';
import { Chip, type ChipProps } from '@/ui/foundation/press/Chip';
import { LegacyChip } from '@/ui/foundation/press/LegacyChip';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Dark } from '../../Dark';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

const Row = (props: { children: React.ReactNode }) => (
  <View className="flex-row flex-wrap items-center gap-3" {...props} />
);

function SampleChip(chip: ChipProps) {
  const report = useReport();
  // A handler given by the caller wins, because the props are spread after the default onPress.
  return <Chip onPress={() => report('onPress', chip.children)} {...chip} />;
}

function Dates() {
  // Holds the label of the chosen date, or undefined for no choice, which is also how it starts.
  // One value for the three chips means two can't be filled together.
  const [chosen, setChosen] = useState<string>();
  // Pressing the chosen chip clears it and pressing another moves the choice: Today, Tomorrow,
  // Tomorrow gives "Today", "Tomorrow", undefined. The array has no wrapper, so the chips become
  // direct children of the surrounding Row and wrap there.
  return ['Today', 'Tomorrow', 'This weekend'].map((date) => (
    <Chip
      key={date}
      variant={date === chosen ? 'filled' : 'outline'}
      deleteIcon={date === chosen}
      onPress={() => setChosen(date === chosen ? undefined : date)}
    >
      <Text>{date}</Text>
    </Chip>
  ));
}

export const ChipsAndBadges = () => (
  <>
    <Specimen name="Chip: a choice">
      <Row>
        <Dates />
      </Row>
    </Specimen>
    <Specimen name="Chip: sizes, disabled">
      <Row>
        <SampleChip size="sm">sm</SampleChip>
        <SampleChip>default</SampleChip>
        <SampleChip size="lg">lg</SampleChip>
        <SampleChip variant="filled">filled</SampleChip>
        <SampleChip disabled>disabled</SampleChip>
      </Row>
    </Specimen>
    <Dark>
      <Specimen name="LegacyChip: active, inactive, own colours">
        <Row>
          <LegacyChip title="House" active />
          <LegacyChip title="Techno" />
          <LegacyChip title="View All" textColor={Colors.secondary} wrapperStyles={{ borderColor: Colors.white }} />
        </Row>
      </Specimen>
    </Dark>
    <Specimen name="Badge">
      <Row>
        {(['default', 'secondary', 'destructive', 'outline'] as const).map((variant) => (
          <Badge key={variant} variant={variant}>
            {variant}
          </Badge>
        ))}
        <Badge shape="pill">pill</Badge>
        <Badge preset="homeTab">homeTab</Badge>
        <Badge asChild variant="secondary">
          <View>
            <Text>asChild</Text>
          </View>
        </Badge>
      </Row>
    </Specimen>
  </>
);
