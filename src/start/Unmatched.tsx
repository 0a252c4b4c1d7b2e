import { Fallback } from '@/shell/page/Fallback';

export function Unmatched() {
  return <Fallback />;
}
