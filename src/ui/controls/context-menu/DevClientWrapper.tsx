import type { ReactNode } from 'react';
import { buildInfo } from '@/platform/device/buildInfo';

interface Props {
  SandboxComponent: ReactNode;
  VEXOComponent: ReactNode;
}

/** Draws one of the two: what works in the development sandbox client, or what the app's own builds have. */
export const DevClientWrapper = ({ SandboxComponent, VEXOComponent }: Props) =>
  buildInfo.isSandboxClient ? SandboxComponent : VEXOComponent;
