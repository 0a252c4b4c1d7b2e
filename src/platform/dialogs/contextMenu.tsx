import type { MenuView } from '@expo/ui/community/menu';
import { buildInfo } from '../device/buildInfo';

/** The system's own menu, or null where there is none: its native half is missing in the sandbox client. */
export const SystemMenu: typeof MenuView | null = buildInfo.isSandboxClient
  ? null
  : require('@expo/ui/community/menu').MenuView;
