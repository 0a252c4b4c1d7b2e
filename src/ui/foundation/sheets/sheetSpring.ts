/** Takes over the finger's speed and rests after half a second. @gorhom/bottom-sheet's own spring needs a whole one. */
export const SHEET_SPRING = { mass: 1, stiffness: 400, damping: 40, overshootClamping: true, energyThreshold: 1e-6 };
