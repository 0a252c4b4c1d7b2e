import { ScrollHeaderExpanderContextProvider } from '@/ui/controls/ScrollHeaderExpanderContext';
import { HomeTabContent } from './feed/HomeTabContent';
import { HomeTabHeader } from './feed/HomeTabHeader';

export const HomeTab = () => (
  <ScrollHeaderExpanderContextProvider>
    <HomeTabHeader />
    <HomeTabContent />
  </ScrollHeaderExpanderContextProvider>
);
