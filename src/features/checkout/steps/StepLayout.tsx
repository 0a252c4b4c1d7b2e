import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { EventPageFooterButtonsWrapper } from '@/features/event-look/EventPageFooterButtonsWrapper';
import { useKeyboardIsVisible } from '@/ui/foundation/layout/useKeyboardIsVisible';
import { NoToastHere } from '@/ui/foundation/overlays/NoToastHere';
import { useBackButton } from '@/ui/foundation/overlays/useBackButton';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { BottomSheetScrollView } from '@/ui/foundation/sheets/BottomSheet';
import { useHandleKeyboardEvents } from '@/ui/foundation/sheets/useHandleKeyboardEvents';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { BorderRadius, Sizing } from '@/ui/foundation/tokens/measures';

type Props = PropsWithChildren<{ header: ReactNode; footer: ReactNode }>;

/** A step of the checkout with its buttons below, which make room for the keyboard. */
export function StepLayout({ header, footer, children }: Props) {
  useHandleKeyboardEvents();
  const { palette } = useEventPageContext();
  const { isKeyboardVisible } = useKeyboardIsVisible();
  return (
    <>
      <BottomSheetScrollView
        showsVerticalScrollIndicator={false}
        // An iPhone doesn't scroll to the field by itself once the keyboard is there.
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={{ paddingBottom: 60 }}
        className="px-3"
      >
        {header}
        <EventPageCheckoutContentWrapper>{children}</EventPageCheckoutContentWrapper>
      </BottomSheetScrollView>
      {!isKeyboardVisible && <EventPageFooterButtonsWrapper palette={palette}>{footer}</EventPageFooterButtonsWrapper>}
    </>
  );
}

/** The box around a step's content. Its end stays clear of the buttons that float over the sheet. */
export const EventPageCheckoutContentWrapper = ({ children }: PropsWithChildren) => (
  <View style={{ borderRadius: BorderRadius.M, overflow: 'hidden', marginBottom: 5 * Sizing.MEGA }}>{children}</View>
);

interface FooterLinkProps {
  text: string;
  onPress: () => void;
  disabled?: boolean;
}

/** The quiet way out below a step's main button, which the phone's own Back button takes too. */
export function FooterLink({ text, onPress, disabled }: FooterLinkProps) {
  const { textTertiary } = useEventPageContext().palette;
  useBackButton(() => disabled || onPress());
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      className="min-h-9 items-center justify-center self-center px-6"
    >
      <Paragraph variants={['xs', 'bold', 'center']} style={{ color: textTertiary }}>
        {text}
      </Paragraph>
      <NoToastHere />
    </Pressable>
  );
}
