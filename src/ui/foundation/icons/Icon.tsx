import type { LucideProps } from 'lucide-react-native';
import type { ComponentType } from 'react';
import { withUniwind } from 'uniwind';
import { cn } from '../tokens/cn';

type IconProps = LucideProps & { as: ComponentType<LucideProps>; className?: string };

const Drawing = ({ as: Glyph, width, height, size = width ?? height ?? 14, ...props }: IconProps) => (
  <Glyph size={size as number} strokeWidth={1.5} {...props} />
);

const ClassDrawing = withUniwind(Drawing, {
  width: { fromClassName: 'className', styleProperty: 'width' },
  height: { fromClassName: 'className', styleProperty: 'height' },
  color: { fromClassName: 'className', styleProperty: 'color' },
});

/** Any icon component with the app's size, stroke and colour. Class names change its size and colour. */
export const Icon = ({ className, ...props }: IconProps) => (
  <ClassDrawing className={cn('text-foreground', className)} {...props} />
);
