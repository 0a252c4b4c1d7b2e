// A browser lets a window open during the press, but no longer after an answer.
export async function openWhenKnown(address: Promise<string>): Promise<void> {
  const tab = globalThis.open?.('', '_blank');
  if (tab) tab.opener = null;
  try {
    const known = await address;
    if (tab) tab.location.href = known;
  } catch (error) {
    tab?.close();
    throw error;
  }
}
