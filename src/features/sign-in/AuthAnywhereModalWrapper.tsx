export function AuthAnywhereModalWrapper() {
  return null;
}
