import { NativeHeader } from '@/shell/page/NativeHeader';
import { EventVisualsLoader } from '@/ui/controls/loader/EventVisualsLoader';

/** Stands in the place of an organizer's whole page until it can be drawn, with a way back. */
export const PageLoading = () => (
  <>
    <NativeHeader headerTransparent />
    <EventVisualsLoader />
  </>
);
