import { Bell } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { haptic } from '@/ui/foundation/press/haptics';
import { onTouchDown } from '@/ui/foundation/press/onTouchDown';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Colors } from '@/ui/foundation/tokens/colors';
import { IconSizing } from '@/ui/foundation/tokens/measures';
import { useGetNotifications } from './useGetNotifications';

export function AccountNotificationsBell({ onPress, size = 30 }: { onPress: () => void; size?: number }) {
  const { isSuccess, data } = useGetNotifications();
  return (
    <NotificationBell hasUnreadNotifications={isSuccess && data.unseen.length > 0} onPress={onPress} size={size} />
  );
}

type Props = { hasUnreadNotifications: boolean; onPress: () => void; color?: string; size?: number };

const NotificationBell = ({ hasUnreadNotifications, onPress, color = Colors.white, size = IconSizing.XL }: Props) => (
  <Pressable
    role="button"
    aria-label={hasUnreadNotifications ? 'Notifications, some unread' : 'Notifications'}
    {...onTouchDown(() => {
      haptic('light');
      onPress();
    })}
  >
    <Bell size={size} color={color} />
    {hasUnreadNotifications && <View style={styles.dot} />}
  </Pressable>
);

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 5,
    height: 5,
    borderRadius: 5,
    backgroundColor: Colors.primary,
  },
});
