import { CircleCheck, CircleX, TriangleAlert } from 'lucide-react-native';
import { capitalize } from '@/domain/text';
import { Colors } from '@/ui/foundation/tokens/colors';

export type Tag = 'Success' | 'Warning' | 'Error';

export const TAG_COLORS = { Success: Colors.success, Warning: Colors.warning, Error: Colors.error };
const ICONS = { Success: CircleCheck, Warning: TriangleAlert, Error: CircleX };

export function getIcon(tag?: Tag) {
  if (!tag) return null;
  const TagIcon = ICONS[tag];
  return <TagIcon size={16} color={TAG_COLORS[tag]} />;
}

export const capitalizeWords = (text: string) => text.split(' ').map(capitalize).join(' ');
