import { CircleUserRound } from 'lucide-react-native';
import { useFetchAndSetTabBarProfilePictureUrl } from '@/services/api/data/useFetchAndSetTabBarProfilePictureUrl';
import { Icon } from '@/ui/foundation/icons/Icon';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { THEME } from '@/ui/foundation/tokens/theme';

interface Props {
  isActive: boolean;
  size: number;
  iconClassName: string;
}

export function TabBarProfileIcon({ isActive, size, iconClassName }: Props) {
  const uri = useFetchAndSetTabBarProfilePictureUrl();
  if (!uri) return <Icon as={CircleUserRound} size={size} className={iconClassName} />;
  return (
    <VexoImage
      source={{ uri }}
      transformOptions={{ width: 4 * size, height: 4 * size, fit: 'cover', format: 'webp' }}
      style={{
        width: size,
        height: size,
        borderRadius: 999,
        borderWidth: 1,
        borderColor: isActive ? THEME.dark.foreground : 'transparent',
      }}
    />
  );
}
