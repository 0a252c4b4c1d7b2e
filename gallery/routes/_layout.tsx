import '@/ui/foundation/tokens/global.css';
import { Slot } from 'expo-router';
import { ReportPanel } from '../report';

export default function GalleryRoot() {
  return (
    <ReportPanel>
      <Slot />
    </ReportPanel>
  );
}
