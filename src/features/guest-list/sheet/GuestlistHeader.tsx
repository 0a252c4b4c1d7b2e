import { View } from 'react-native';
import { X } from '@/ui/foundation/icons/glyphs';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Header } from '@/ui/foundation/text/Header';

export const GuestlistHeader = ({ color, onClose }: { color: string; onClose: () => void }) => (
  <View className="w-full flex-row items-center justify-between px-4 pb-2">
    <Header role="heading" variants={['h3']} style={{ color }}>
      Guestlist
    </Header>
    <PressableScaled aria-label="Close" onPress={onClose} animatedViewProps={{ className: 'p-3' }}>
      <X size={20} color={color} />
    </PressableScaled>
  </View>
);
