import { ScrollHeaderExpanderContextProvider } from '@/ui/controls/scroll-header/ScrollHeaderExpanderContext';
import { HomeTabContent } from './feed/HomeTabContent';
import { HomeTabHeader } from './feed/HomeTabHeader';

export const HomeTab = () => (
  <ScrollHeaderExpanderContextProvider>
    <HomeTabHeader />
    <HomeTabContent />
  </ScrollHeaderExpanderContextProvider>
);
