import type { MenuComponentProps } from '@expo/ui/community/menu';
import type { ComponentType } from 'react';
import { buildInfo } from './buildInfo';

/** The system's own menu, or null where there is none: its native half is missing in the sandbox client. */
export const SystemMenu: ComponentType<MenuComponentProps> | null = buildInfo.isSandboxClient
  ? null
  : require('@expo/ui/community/menu').MenuView;
