import { LottieCover } from '@/platform/views/LottieCover';

// Drawn by tools/exit-animation.ts.
const animation = require('../../../assets/onboarding/your-world-is-waiting.json');

export const ExitAnimation = () => <LottieCover source={animation} />;
