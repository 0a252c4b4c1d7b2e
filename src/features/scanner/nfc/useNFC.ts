import { useEffect, useEffectEvent, useState } from 'react';
import { analyzeNFCTagContent, type NFCTag, NFCTagType, parseText } from '@/domain/nfcTags';
import { buildInfo } from '@/platform/device/buildInfo';
import { loadNfcReader, type NfcReader } from '@/platform/scanning/nfc';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';

interface Handlers {
  onNFCNotSupported?: () => void;
  onTagScanned?: (tag: NFCTag) => void;
  onDetectOrderId?: (orderId: string) => void;
  onDetectMembershipTag?: (payload: string, serialNumber: string) => void;
  onInvalidTag?: (message: string) => void;
}

/** Reads one tag at a time, on demand. `supportsNfc` is null until the device has answered. */
export function useNFC(handlers: Handlers) {
  const [reader, setReader] = useState<NfcReader | 'unsupported'>();
  const reportUnsupported = useEffectEvent(() => handlers.onNFCNotSupported?.());

  useEffect(() => {
    let isOpen = true;
    void startReader(() => isOpen).then((started) => {
      if (!isOpen) return;
      if (!started) reportUnsupported();
      setReader(started ?? 'unsupported');
    });
    return () => {
      isOpen = false;
    };
  }, []);

  const ready = reader === 'unsupported' ? undefined : reader;

  // On Android a reading waits without a sheet of its own, and would outlive the screen.
  useEffect(() => () => void ready?.endReading().catch(() => {}), [ready]);

  // On Android a second press can come during a reading: it would be refused, and its end would end the first.
  const { run } = useOneAtATime();
  const scanForNFCTag = () =>
    run(async () => {
      if (!ready) return;
      await ready
        .readTag()
        .then((tag) => handleTag(tag, handlers))
        .catch((error) => console.log('error', error));
      await ready.endReading().catch(() => {});
    });

  return {
    supportsNfc: reader ? !!ready : null,
    scanForNFCTag,
    setMessageInIOSModal: (text: string) =>
      void ready?.setSheetMessage(text).catch((error) => console.error('Error setting iOS alert message', error)),
    parseText,
    analyzeNFCTagContent,
  };
}

async function startReader(isWanted: () => boolean) {
  if (buildInfo.isSandboxClient) return undefined;
  try {
    const reader = await loadNfcReader();
    if (!isWanted() || !(await reader.isSupported())) return undefined;
    console.debug('NFC supported, starting the NFC manager');
    await reader.start();
    return reader;
  } catch (error) {
    console.error('Error checking NFC support', error);
    return undefined;
  }
}

function handleTag(tag: NFCTag, { onTagScanned, onDetectOrderId, onDetectMembershipTag, onInvalidTag }: Handlers) {
  onTagScanned?.(tag);
  if (!onDetectOrderId && !onDetectMembershipTag) return;
  const text = parseText(tag);
  if (!text) return onInvalidTag?.('Invalid NFC tag format');
  const { type, data } = analyzeNFCTagContent(text);
  if (data && type === NFCTagType.ORDER_ID) onDetectOrderId?.(data);
  if (data && type === NFCTagType.MEMBERSHIP) onDetectMembershipTag?.(data, tag.id);
}
