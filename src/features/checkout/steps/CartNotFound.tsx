import { View } from 'react-native';
import { ListEmptyPlaceholder } from '@/ui/foundation/layout/ListEmptyPlaceholder';
import { FooterLink } from './FooterLink';

/** A cart that has run out, or somebody else's. */
export const CartNotFound = ({ message, onClose }: { message: string; onClose: () => void }) => (
  <View className="flex-1 justify-center">
    <ListEmptyPlaceholder title="Couldn't get that cart" subtitle={message} />
    <FooterLink text="Back" onPress={onClose} />
  </View>
);
