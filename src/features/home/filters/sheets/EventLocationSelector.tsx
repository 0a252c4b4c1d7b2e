import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { isWhereOption } from '@/domain/exploreOptions';
import type { DiscoveryLocation } from '@/domain/locations';
import { MINUTE_MS } from '@/domain/units';
import { LocationSelectGroup } from '@/features/event-feeds/LocationSelectGroup';
import { readCurrentPosition, readLastKnownPosition } from '@/platform/device/location';
import { settleWithin } from '@/services/settleWithin';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { BottomSheetContent, BottomSheetScrollView } from '@/ui/foundation/sheets/BottomSheet';
import { useOptionalHomeTabFiltersContext } from '../HomeTabFiltersContext';
import { getLocationText, whereParamToTLocation } from '../place';
import { useFilterSheet } from './useFilterSheet';

interface Props {
  onClose: () => void;
  /** Offers "All Locations". */
  displayGlobally: boolean;
  /** Outside the home tab: the place that is chosen there, in place of the tab's filters. */
  location?: DiscoveryLocation;
  onSelectLocation?: (location: DiscoveryLocation) => void;
}

const SNAP_POINTS = ['50%', '90%'];

const RECENT_MS = 10 * MINUTE_MS;
const PATIENCE_MS = 3000;

/** An old position may be that of a city that one has left, but is better than none. */
async function findDevice() {
  const recent = await readLastKnownPosition(RECENT_MS);
  if (recent) return recent;
  const current = readCurrentPosition();
  return (await settleWithin(PATIENCE_MS, current)) ?? (await readLastKnownPosition()) ?? current;
}

export function EventLocationSelector({ onClose, displayGlobally, location, onSelectLocation }: Props) {
  const filters = useOptionalHomeTabFiltersContext();
  const { sheet, close } = useFilterSheet(onClose);
  const { showToast } = useToast();

  // A position that comes after another choice, or after the sheet has gone, is dropped.
  const isDecided = useRef(false);
  useEffect(() => {
    isDecided.current = false;
    return () => {
      isDecided.current = true;
    };
  }, []);

  function apply(place: DiscoveryLocation) {
    if (isDecided.current) return;
    isDecided.current = true;
    (onSelectLocation ?? filters?.onSelectLocation)?.(place);
    close();
  }

  function chooseOption(where: string) {
    // A city that was searched for is told twice: by its name, and then with its coordinates.
    if (!isWhereOption(where)) return;
    if (where !== 'Near Me') return apply(whereParamToTLocation(where));
    findDevice().then(
      ({ longitude, latitude }) => apply(whereParamToTLocation(where, [longitude, latitude])),
      () =>
        showToast({
          type: 'error',
          title: 'Error getting location',
          subtitle: 'Please make sure location services are enabled',
        }),
    );
  }

  return (
    <BottomSheetContent {...sheet} snapPoints={SNAP_POINTS} keyboardBehavior="extend" keyboardBlurBehavior="restore">
      <BottomSheetScrollView>
        <View className="px-4">
          <LocationSelectGroup
            where={(location ?? filters?.currentLocation)?.location ?? 'All Locations'}
            displayGlobally={displayGlobally}
            formatWhereOption={getLocationText}
            onChangeWhere={chooseOption}
            onChangeCustomCity={({ lat, lng }, name) => apply({ type: 'custom', location: name, lat, long: lng })}
          />
        </View>
      </BottomSheetScrollView>
    </BottomSheetContent>
  );
}
