import { X } from 'lucide-react-native';
import { ActivityIndicator, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { Icon } from '@/ui/foundation/icons/Icon';
import { Row } from '@/ui/foundation/layout/stacks';
import { Button } from '@/ui/foundation/press/Button';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';

interface Props {
  onConnect: () => void;
  onDismiss: () => void;
  isConnecting: boolean;
}

export const SpotifySyncCallout = ({ onConnect, onDismiss, isConnecting }: Props) => (
  <View className="-mb-5 rounded-xl bg-white/5 p-4">
    <Row justify="between">
      <Text role="heading" className="shrink font-display text-xl">
        see your top artists live
      </Text>
      <Pressable role="button" aria-label="Dismiss" onPress={onDismiss} className="-m-3.5 p-3.5 opacity-70">
        <Icon as={X} size={16} />
      </Pressable>
    </Row>
    <Text className="font-display text-sm opacity-60">connect Spotify to find out when and where</Text>
    <Button
      aria-label="Connect Spotify"
      shape="pill"
      loading={isConnecting}
      renderLoader={false}
      onPress={onConnect}
      className="mt-4 h-12"
      style={{ backgroundColor: GlobalColors.spotify }}
    >
      {isConnecting ? <ActivityIndicator size="small" color={Colors.black} /> : <SpotifyWordmark />}
    </Button>
  </View>
);

const WAVES = [
  ['M5 8.3c4-1.2 8.7-.8 12.3 1.3', 2],
  ['M5.6 11.7c3.4-1 7.4-.6 10.5 1.2', 1.7],
  ['M6 14.9c3-.7 6.2-.5 9 1.1', 1.4],
] as const;

/** Spotify's wordmark in black, for a ground of its green. */
const SpotifyWordmark = () => (
  <View className="h-[22px] min-w-[81px] flex-row items-center gap-1">
    <Svg width={22} height={22} viewBox="0 0 22 22">
      <Circle cx={11} cy={11} r={11} fill={Colors.black} />
      {WAVES.map(([line, width]) => (
        <Path key={line} d={line} fill="none" stroke={GlobalColors.spotify} strokeWidth={width} strokeLinecap="round" />
      ))}
    </Svg>
    <Text className="font-sans-bold text-black tracking-tight">Spotify</Text>
  </View>
);
