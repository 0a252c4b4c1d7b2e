import type { ComponentProps } from 'react';
import { CircleButton } from '@/ui/foundation/press/CircleButton';
import { Colors } from '@/ui/foundation/tokens/colors';

type Props = Omit<ComponentProps<typeof CircleButton>, 'size' | 'borderColor' | 'mixpanelParams'> & {
  /** The name that the press is counted by. */
  eventName: string;
};

export const ShareActionButton = ({ eventName, ...button }: Props) => (
  <CircleButton {...button} size={50} borderColor={Colors.opacityZero} mixpanelParams={{ eventName }} />
);
