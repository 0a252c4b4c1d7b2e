import { Slot } from 'expo-router';
import '@/ui/foundation/tokens/global.css';

export function Root() {
  return <Slot />;
}
