import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { EventTextSize } from '@/ui/foundation/tokens/eventLook';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { useEventPageContext } from './EventPageContext';

/** A titled block of an event's page. */
export function EventPageSection({ title, children }: PropsWithChildren<{ title?: string }>) {
  const { palette } = useEventPageContext();
  return (
    <View style={{ gap: Spacing.M }}>
      {!!title && (
        <Paragraph
          role="heading"
          variants="bold"
          allowFontScaling={false}
          style={{ color: palette.textPrimary, fontSize: EventTextSize.line }}
        >
          {title}
        </Paragraph>
      )}
      {children}
    </View>
  );
}
