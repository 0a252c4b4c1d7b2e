import type { ComponentType, ReactNode } from 'react';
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
  ) as (props: Props & { className?: string }) => ReactNode;
