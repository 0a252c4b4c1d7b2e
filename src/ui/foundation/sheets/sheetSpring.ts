/** Takes over the finger's speed and is at rest within half a second; the library's own spring needs twice as long. */
export const SHEET_SPRING = { mass: 1, stiffness: 400, damping: 40, overshootClamping: true, energyThreshold: 1e-6 };
