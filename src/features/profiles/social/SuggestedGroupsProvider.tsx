import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { Keyboard } from 'react-native';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { SuggestedGroupsModalWrapper } from './SuggestedGroupsModal';

const OpenContext = createContext(() => {});

/** Lets one page of a pager open the sheet, which covers them all. */
export function SuggestedGroupsProvider({ children }: PropsWithChildren) {
  const [isOpen, setOpen] = useState(false);
  const { trackEvent } = useMixpanel();
  const openSuggestedOrgsModal = () => {
    Keyboard.dismiss();
    setOpen(true);
    void trackEvent({ eventName: 'Mobile- Find Groups - Following Page' });
  };
  return (
    <OpenContext value={openSuggestedOrgsModal}>
      {children}
      {isOpen && <SuggestedGroupsModalWrapper isOpen onClose={() => setOpen(false)} />}
    </OpenContext>
  );
}

export const useOpenSuggestedGroups = () => useContext(OpenContext);
