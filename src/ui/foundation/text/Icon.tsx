import type { ComponentType } from 'react';
import { withUniwind } from 'uniwind';
import { cn } from '../tokens/cn';

export type DrawingProps = {
  size?: number;
  width?: number;
  height?: number;
  color?: string;
  strokeWidth?: number;
  className?: string;
};

type IconProps<Props> = Omit<Props, 'as'> & { as: ComponentType<Props>; className?: string };

function SizedDrawing({
  as: Drawing,
  width,
  height,
  size = width ?? height ?? 14,
  strokeWidth = 1.5,
  ...props
}: DrawingProps & { as: ComponentType<DrawingProps> }) {
  return <Drawing size={size} strokeWidth={strokeWidth} {...props} />;
}

const ClassDrawing = withUniwind(SizedDrawing, {
  width: { fromClassName: 'className', styleProperty: 'width' },
  height: { fromClassName: 'className', styleProperty: 'height' },
  color: { fromClassName: 'className', styleProperty: 'color' },
});

/** Any icon component with the app's size, stroke and colour. Class names change its size and colour. */
export const Icon = <Props extends DrawingProps>({ as, className, ...props }: IconProps<Props>) => (
  <ClassDrawing as={as as ComponentType<DrawingProps>} className={cn('text-foreground', className)} {...props} />
);
