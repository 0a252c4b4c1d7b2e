import type { NdefRecord } from 'react-native-nfc-manager';
import type { NFCTag } from '@/domain/nfcTags';

export interface NfcReader {
  isSupported: () => Promise<boolean>;
  start: () => Promise<void>;
  /** Waits until a tag is held to the phone. Fails when the person cancels. */
  readTag: () => Promise<NFCTag>;
  /** Also closes the sheet that an iPhone shows while it reads. */
  endReading: () => Promise<void>;
  setSheetMessage: (text: string) => Promise<void>;
}

/** Few people ever read a tag, so the library is loaded only for them. */
export async function loadNfcReader(): Promise<NfcReader> {
  const { default: manager, Ndef, NfcTech } = await import('react-native-nfc-manager');

  function textOf(record: NdefRecord) {
    const payload = Uint8Array.from(record.payload);
    if (Ndef.isType(record, Ndef.TNF_WELL_KNOWN, Ndef.RTD_TEXT)) return Ndef.text.decodePayload(payload);
    return Ndef.isType(record, Ndef.TNF_WELL_KNOWN, Ndef.RTD_URI) ? Ndef.uri.decodePayload(payload) : [];
  }

  return {
    isSupported: () => manager.isSupported(),
    start: () => manager.start(),
    async readTag() {
      await manager.requestTechnology(NfcTech.NfcA);
      const tag = await manager.getTag();
      return { id: tag?.id ?? '', texts: tag?.ndefMessage?.flatMap(textOf) ?? [] };
    },
    endReading: () => manager.cancelTechnologyRequest(),
    setSheetMessage: (text) => manager.setAlertMessage(text),
  };
}
