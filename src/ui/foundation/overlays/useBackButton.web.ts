/** A browser's Back button belongs to its pages. */
export function useBackButton(_onBack: () => void, _isListening?: boolean) {}
