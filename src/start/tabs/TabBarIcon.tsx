import { Activity, CircleUserRound, House, Plus, Ticket } from 'lucide-react-native';
import { useFetchAndSetTabBarProfilePictureUrl } from '@/services/api/data/useFetchAndSetTabBarProfilePictureUrl';
import { Icon } from '@/ui/foundation/icons/Icon';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { normalize } from '@/ui/foundation/tokens/measures';
import { THEME } from '@/ui/foundation/tokens/theme';
import { GalleryVerticalEnd } from './GalleryVerticalEnd';

const glyphs = { '(homeTab)': House, '(exploreTab)': GalleryVerticalEnd, '(ordersTab)': Ticket };

interface Props {
  page: string;
  isActive: boolean;
  showCreateTab: boolean;
}

export function TabBarIcon({ page, isActive, showCreateTab }: Props) {
  const className = isActive ? 'text-foreground' : 'text-muted-foreground';
  const size = normalize(26);
  if (page === '(userTab)') return <TabBarProfileIcon isActive={isActive} size={size} iconClassName={className} />;
  const glyph = page === '(orgTab)' ? (showCreateTab ? Plus : Activity) : glyphs[page as keyof typeof glyphs];
  return glyph ? <Icon as={glyph} size={size} className={className} /> : null;
}

interface ProfileProps {
  isActive: boolean;
  size: number;
  iconClassName: string;
}

function TabBarProfileIcon({ isActive, size, iconClassName }: ProfileProps) {
  const uri = useFetchAndSetTabBarProfilePictureUrl();
  if (!uri) return <Icon as={CircleUserRound} size={size} className={iconClassName} />;
  return (
    <VexoImage
      source={{ uri }}
      transformOptions={{ width: Math.round(4 * size), height: Math.round(4 * size), fit: 'cover', format: 'webp' }}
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
