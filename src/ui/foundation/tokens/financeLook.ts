/** The look of the sheet that transfers a balance. */
export const TRANSFER_LOOK = {
  instantGradient: ['#98adca', '#ffcd00'],
  succeeded: '#c2ac38',
  failed: '#f00',
  figureSize: 52,
  /** Smaller text in a field makes a phone's browser zoom in. */
  fieldSize: 16,
} as const;
