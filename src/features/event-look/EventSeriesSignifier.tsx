import { ChevronRight } from 'lucide-react-native';
import { View } from 'react-native';
import { FeatureFlag } from '@/domain/featureFlags';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { useNavigateToMultiSessionEventPage } from '@/shell/navigation/go/event';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { cn } from '@/ui/foundation/tokens/cn';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, IconSizing } from '@/ui/foundation/tokens/measures';

interface Props {
  /** The series that the event belongs to. */
  mse?: { url: string; name: string } | null;
  /** The screen that it stands on, for the analytics. */
  source: string;
  backgroundColorClassName: string;
  textColor?: string;
}

/** Says that an event is one of several, and leads to the others. */
export function EventSeriesSignifier({ mse, source, backgroundColorClassName, textColor = Colors.white }: Props) {
  const { value: isOn } = useFeatureGate({ featureFlagKey: FeatureFlag.MULTISESSIONEVENTS_PUBLIC });
  const navigateToSeries = useNavigateToMultiSessionEventPage();
  if (!isOn || !mse) return null;

  return (
    <PressableScaled
      role="link"
      mixpanelParams={{
        eventName: 'Mobile- Event Series Signifier- More Dates Pressed',
        mixpanelEventParams: { source },
      }}
      onPress={() => navigateToSeries({ url: mse.url })}
    >
      <View
        className={cn('flex-row items-center justify-between gap-3 px-3 py-2', backgroundColorClassName)}
        style={{ borderRadius: BorderRadius.S }}
      >
        <View className="shrink">
          <Paragraph variants={['xs', 'grey']}>Part of a series</Paragraph>
          <Paragraph variants={['small', 'semibold']} numberOfLines={1} style={{ color: textColor }}>
            {mse.name}
          </Paragraph>
        </View>
        <View className="flex-row items-center">
          <Paragraph variants={['xs', 'grey']}>More dates</Paragraph>
          <ChevronRight size={IconSizing.M} color={Colors.grey} />
        </View>
      </View>
    </PressableScaled>
  );
}
