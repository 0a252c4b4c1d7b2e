import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { Column, Row } from '@/ui/foundation/layout/stacks';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';

interface Props {
  ticketName: ReactNode;
  nameClassName?: string;
  nameStyle?: StyleProp<TextStyle>;
  containerClassName?: string;
  priceContent?: ReactNode;
  extraContent?: ReactNode;
  /** A stepper or a button, at the right end of the row. */
  actionContent?: ReactNode;
  footerContent?: ReactNode;
}

/** The frame of every row in which a ticket is chosen. */
export const TicketSelectItem = ({
  ticketName,
  nameClassName,
  nameStyle,
  containerClassName,
  priceContent,
  extraContent,
  actionContent,
  footerContent,
}: Props) => (
  <View className={cn('rounded-lg border border-border p-4', containerClassName)}>
    {/* On an enlarged page the stepper goes below the name, which would have no room for a word. */}
    <Row gap={3} wrap>
      <Column grow justify="center" gap={1.5} className="min-w-28">
        <Text className={cn('font-sans-bold text-base', nameClassName)} style={nameStyle}>
          {ticketName}
        </Text>
        {priceContent}
        {extraContent}
      </Column>
      {actionContent && <View className="ml-auto min-w-[100px] items-end justify-center">{actionContent}</View>}
    </Row>
    {footerContent}
  </View>
);
