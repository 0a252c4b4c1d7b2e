import type { ComponentType } from 'react';
import { withUniwind } from 'uniwind';

/** Lets a drawing take class names: their width, height, colour and opacity become its own. */
export const iconWithClassName = <Props extends object>(Drawing: ComponentType<Props>) =>
  withUniwind(
    Drawing as ComponentType<object>,
    {
      style: { fromClassName: 'className' },
      width: { fromClassName: 'className', styleProperty: 'width' },
      height: { fromClassName: 'className', styleProperty: 'height' },
      color: { fromClassName: 'className', styleProperty: 'color' },
      opacity: { fromClassName: 'className', styleProperty: 'opacity' },
    } as object,
  ) as unknown as ComponentType<Props & { className?: string }>;
