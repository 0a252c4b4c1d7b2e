import { getWebOrigins } from '@/domain/origins';
import { pluralize } from '@/domain/text';
import type { EventPin } from './useEventPins';

export const generateShareMessage = (pin: string) =>
  `Scan tickets for my event!\nEnter PIN ${pin} into the Vexo iOS app.\n\n${getWebOrigins().production}`;

export const removalWarning = ({ sentTo: { length } }: EventPin) =>
  length
    ? `You've sent it to at least ${length} ${pluralize('person', length, 'people')}. Deleting it will log them out immediately.`
    : 'This PIN will be disabled and anyone using it will be logged out immediately.';
