import type { MenuView } from '@expo/ui/community/menu';

export const SystemMenu: typeof MenuView | null = null;
