import { Linking } from 'react-native';
import { buildAppleMapsUrl, buildGoogleMapsUrl } from '@/domain/links/maps';
import { tryToOpen } from '@/platform/other-apps/tryToOpen';
import { useOpenActionSheet } from '@/ui/controls/context-menu/useOpenActionSheet';

interface Place {
  location: { lat: number; lng: number };
  address: string;
}

/** Offers to open a place in one of the two map apps. */
export function useMapPicker({ location, address }: Place) {
  const { openActionSheet } = useOpenActionSheet();
  const point = { latitude: location.lat, longitude: location.lng };

  const maps = [
    {
      name: 'Open in Apple Maps',
      getLink: () => buildAppleMapsUrl({ near: point, displayAddress: address, query: address }),
    },
    { name: 'Open in Google Maps', getLink: () => buildGoogleMapsUrl({ action: 'search', query: point }) },
  ];

  const openMapPicker = openActionSheet({
    title: address,
    options: maps.map(({ name }) => name),
    handlePickOption: (index) => tryToOpen(Linking.openURL(maps[index].getLink().href)),
  });
  return { openMapPicker };
}
