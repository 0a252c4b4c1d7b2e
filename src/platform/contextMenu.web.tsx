import type { MenuComponentProps } from '@expo/ui/community/menu';
import type { ComponentType } from 'react';

export const SystemMenu: ComponentType<MenuComponentProps> | null = null;
