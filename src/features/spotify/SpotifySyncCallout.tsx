import { X } from 'lucide-react-native';
import { ActivityIndicator, View } from 'react-native';
import { Icon } from '@/ui/foundation/icons/Icon';
import { Row } from '@/ui/foundation/layout/stacks';
import { Button } from '@/ui/foundation/press/Button';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';
import { SpotifyWordmark } from './SpotifyWordmark';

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
