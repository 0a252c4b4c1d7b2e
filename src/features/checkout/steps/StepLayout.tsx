import type { PropsWithChildren, ReactNode } from 'react';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { EventPageFooterButtonsWrapper } from '@/features/event-look/EventPageFooterButtonsWrapper';
import { useKeyboardIsVisible } from '@/ui/foundation/layout/useKeyboardIsVisible';
import { BottomSheetScrollView } from '@/ui/foundation/sheets/BottomSheet';
import { useHandleKeyboardEvents } from '@/ui/foundation/sheets/useHandleKeyboardEvents';
import { EventPageCheckoutContentWrapper } from '../EventPageCheckoutContentWrapper';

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
