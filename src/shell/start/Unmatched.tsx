import { Fallback } from '../page/Fallback';

export function Unmatched() {
  return <Fallback />;
}
