import { type NFCTag, SAMPLE_MEMBERSHIP_TAGS } from '@/domain/nfcTags';
import { settings } from '../device/settings';
import { alert } from '../dialogs/alert.web';
import type { NfcReader } from './nfc';

const membershipTag = ({ serial, payload }: { serial: string; payload: string }): NFCTag => ({
  id: serial,
  texts: [`vexo:membership:${payload}`],
});

async function orderTag(): Promise<NFCTag> {
  const codes = await (await fetch(`${settings.apiUrl}/dev/codes`)).json();
  return { id: '04112233445580', texts: [`vexo:order:${codes['two tickets']}`] };
}

const tags: Record<string, () => NFCTag | Promise<NFCTag>> = {
  'Order tag': orderTag,
  'Good membership tag': () => membershipTag(SAMPLE_MEMBERSHIP_TAGS.good),
  'Refused membership tag': () => membershipTag(SAMPLE_MEMBERSHIP_TAGS.lapsed),
  'Unreadable tag': () => ({ id: '04000000000080', texts: [] }),
};

const readTag = () =>
  new Promise<NFCTag>((resolve, reject) => {
    const cancel = () => reject(new Error('No tag was read'));
    alert(
      'Ready to Scan',
      'A browser reads no tags, so a few sample tags stand in for them.',
      [
        ...Object.entries(tags).map(([text, read]) => ({ text, onPress: () => resolve(read()) })),
        { text: 'Cancel', style: 'cancel', onPress: cancel },
      ],
      { onDismiss: cancel },
    );
  });

export const loadNfcReader = async (): Promise<NfcReader> => ({
  isSupported: async () => settings.profile === 'local',
  start: async () => {},
  readTag,
  endReading: async () => {},
  setSheetMessage: async () => {},
});
