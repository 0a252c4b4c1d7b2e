import { Music, SquarePlus, Video } from 'lucide-react-native';
import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import {
  EventVisualsInputBorder,
  useInputStateColor,
  useToolTipColor,
} from '@/features/event-visuals/EventVisualsInputBorder';
import { ToolTip } from '@/ui/controls/ToolTip';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { usePressableScaled } from '@/ui/foundation/press/usePressScale';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

const sections = {
  youtubeVideo: {
    title: 'Add Video',
    subtitle: 'Embed a YouTube video to give guests a preview of what to expect.',
    Glyph: Video,
  },
  lineup: { title: 'Add Features', subtitle: "From DJs to sponsors, showcase your event's key players.", Glyph: Music },
};

export type SectionType = keyof typeof sections;

const generateListData = (lineup?: unknown[] | null, youtubeLink?: string | null): SectionType[] => [
  ...(youtubeLink ? [] : (['youtubeVideo'] as const)),
  ...(lineup?.length ? [] : (['lineup'] as const)),
];

interface Props {
  control: EventVisualsControl;
  openModal: (state: { initialSelectedOption: SectionType }) => void;
}

/** Offers the sections that the page doesn't have yet. */
export function EventVisualsCustomSectionOptions({ control, openModal }: Props) {
  const [lineup, youtubeLink] = useWatch({ control, name: ['lineup', 'youtubeLink'] });
  return generateListData(lineup, youtubeLink).map((sectionType) => (
    <EventVisualsCustomSectionOption
      key={sectionType}
      sectionType={sectionType}
      onPress={() => openModal({ initialSelectedOption: sectionType })}
    />
  ));
}

function EventVisualsCustomSectionOption({ sectionType, onPress }: { sectionType: SectionType; onPress: () => void }) {
  const { title, subtitle, Glyph } = sections[sectionType];
  const color = useInputStateColor('inactive');
  const infoColor = useToolTipColor();
  const { scaleAnimatedStyle, ...scaling } = usePressableScaled({});
  // The row's button lies under its content: the tooltip is a button too, and can't stand inside another.
  return (
    <Animated.View style={scaleAnimatedStyle}>
      <EventVisualsInputBorder style={styles.row}>
        <Pressable
          role="button"
          aria-label={title}
          onPress={onPress}
          onPressIn={scaling.onPressIn}
          onPressOut={scaling.onPressOut}
          style={StyleSheet.absoluteFill}
        />
        <View aria-hidden style={styles.label}>
          <Glyph size={20} color={color} />
          <Paragraph variants="small" style={{ color }}>
            {title}
          </Paragraph>
        </View>
        <ToolTip variant="info" text={subtitle} iconColor={infoColor} />
        <View style={styles.end}>
          <SquarePlus size={15} color={color} />
        </View>
      </EventVisualsInputBorder>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { gap: Spacing.S },
  label: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S, pointerEvents: 'none' },
  end: { flex: 1, alignItems: 'flex-end', pointerEvents: 'none' },
});
