import type { ComponentProps } from 'react';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { SwipeAction } from './SwipeAction';

type Action = ComponentProps<typeof SwipeAction>;

interface Props extends Pick<Action, 'children' | 'disabled'> {
  deleteHandler: Action['handler'];
  maxDeleteWidth?: Action['maxWidth'];
  deleteColor?: string;
  deleteText?: string;
  deleteElementStyles?: Action['elementStyles'];
}

/** A list row that goes when it is dragged to the left. Nobody is asked whether they mean it. */
export const SwipeToDelete = ({
  deleteHandler,
  maxDeleteWidth,
  deleteColor,
  deleteText,
  deleteElementStyles,
  ...row
}: Props) => (
  <SwipeAction
    {...row}
    handler={deleteHandler}
    maxWidth={maxDeleteWidth}
    color={deleteColor || Colors.danger}
    element={<Text className="text-lg">{deleteText || 'Remove'}</Text>}
    elementStyles={deleteElementStyles}
  />
);
