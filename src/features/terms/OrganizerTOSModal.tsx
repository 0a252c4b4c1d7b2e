import { useSegments } from 'expo-router';
import { useEffect, useReducer, useState } from 'react';
import { useSession } from '@/services/session/SessionContext';
import { accountIdOf } from '@/services/session/session';
import { BottomSheetContent, useBottomSheet } from '@/ui/foundation/sheets/BottomSheet';
import { SubmitFooter, TermsContent } from './sheet/TermsContent';
import { useTermsAcceptanceGate } from './sheet/useTermsAcceptanceGate';

/** Asks every account to accept new terms of service before it goes on. The next account starts with an empty box. */
export function OrganizerTOSModal() {
  const { auth } = useSession();
  return <TermsGate key={accountIdOf(auth) ?? 'nobody'} />;
}

function TermsGate() {
  const { isImpersonationSession } = useSession();
  const isOnboarding = useSegments().some((segment) => segment === '(intro)');
  const gate = useTermsAcceptanceGate();
  const isShown = gate.shouldShowModal && !isImpersonationSession && !isOnboarding;
  // Most starts never need the sheet. Once drawn it stays, to slide away.
  const [wasShown, setWasShown] = useState(false);
  if (isShown && !wasShown) setWasShown(true);
  return wasShown && <TermsSheet gate={gate} isShown={isShown} />;
}

function TermsSheet({ gate, isShown }: { gate: ReturnType<typeof useTermsAcceptanceGate>; isShown: boolean }) {
  const { ref, onOpenChange } = useBottomSheet();
  const [dismissals, countDismissal] = useReducer((count) => count + 1, 0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: it comes back when another sheet has taken its place
  useEffect(() => onOpenChange(isShown), [isShown, onOpenChange, dismissals]);

  return (
    <BottomSheetContent
      ref={ref}
      onDismiss={countDismissal}
      snapPoints={['60%']}
      enablePanDownToClose={false}
      backdropProps={{ pressBehavior: 'none' }}
      handleIndicatorStyle={{ width: 0, height: 0 }}
      footerComponent={(props) => <SubmitFooter gate={gate} bottomSheetFooterProps={props} />}
    >
      <TermsContent gate={gate} />
    </BottomSheetContent>
  );
}
