import { Activity, House, Plus, Ticket } from 'lucide-react-native';
import { Icon } from '@/ui/foundation/icons/Icon';
import { normalize } from '@/ui/foundation/tokens/measures';
import { GalleryVerticalEnd } from './GalleryVerticalEnd';
import { TabBarProfileIcon } from './TabBarProfileIcon';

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
