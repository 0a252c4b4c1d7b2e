import { View } from 'react-native';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { LocationPermissionButton } from '../reader/LocationPermissionButton';
import { DismissLink, ReaderSheet } from '../reader/ReaderSheet';
import type { SellAtTheDoorLocation } from '../reader/useSellAtTheDoorLocation';

type Props = { location: SellAtTheDoorLocation; backgroundColor: string; onDismiss: () => void };

/** Stands over the sale until the location is allowed. */
export const TapToPayLocationPermissionBottomSheet = ({ location, backgroundColor, onDismiss }: Props) => (
  <ReaderSheet
    isOpen={!location.isLoading && !location.hasPermission}
    onClose={() => {}}
    height={{ part: 0.35, least: 240 }}
    backgroundColor={backgroundColor}
  >
    <Paragraph role="heading" variants={['large', 'semibold', 'center']}>
      {location.canRequest
        ? 'Grant location permission to start Selling at the Door'
        : 'Go to Settings to grant location permission and start Selling at the Door'}
    </Paragraph>
    <View>
      <LocationPermissionButton location={location} onSettingsUnavailable={onDismiss} />
      <DismissLink onPress={onDismiss} />
    </View>
  </ReaderSheet>
);
