import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { WHERE_OPTIONS, type WhereOption } from '@/domain/exploreOptions';
import type { LatLng } from '@/services/places/googlePlaces';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { RadioGroup, RadioGroupItem } from '@/ui/foundation/forms/RadioGroup';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { useHandleKeyboardEvents } from '@/ui/foundation/sheets/useHandleKeyboardEvents';
import { Text } from '@/ui/foundation/text/Text';
import { CustomCityInput } from './location-chooser/CustomCityInput';
import { isCustomCitySelected } from './processExploreParams';

interface Props {
  where: string;
  onChangeWhere: (where: string) => void;
  onChangeCustomCity: (location: LatLng, name: string) => void;
  /** Offers "All Locations". */
  displayGlobally?: boolean;
  formatWhereOption?: (option: WhereOption) => string;
}

/** The places that a feed can keep to, under a search for any other city. */
export function LocationSelectGroup({
  where,
  onChangeWhere,
  onChangeCustomCity,
  displayGlobally = false,
  formatWhereOption,
}: Props) {
  useHandleKeyboardEvents();
  const { trackEvent } = useMixpanel();
  const isCustomCity = isCustomCitySelected(where);
  const options = WHERE_OPTIONS.filter((option) => displayGlobally || option !== 'All Locations');

  function chooseOption(option: string) {
    onChangeWhere(option);
    void trackEvent({
      eventName: 'Mobile-  Location Select-  Explore Page Filter Modal',
      mixpanelEventParams: { buttonName: option },
    });
  }

  // Where a city lies takes a moment to find out, and a place that was chosen meanwhile stays.
  const latestWhere = useRef(where);
  useEffect(() => {
    latestWhere.current = where;
  });

  function chooseCity(location: LatLng, name: string) {
    if (latestWhere.current !== where) return;
    void trackEvent({
      eventName: 'Mobile-  Custom Location-  Explore Page Filter Modal',
      mixpanelEventParams: { customCity: `[${location.lat},${location.lng}]`, name },
    });
    onChangeWhere(name);
    onChangeCustomCity(location, name);
  }

  return (
    <View>
      <CustomCityInput customCityName={isCustomCity ? where : undefined} onChooseCustomCity={chooseCity} />
      <RadioGroup value={isCustomCity ? '' : where} onValueChange={chooseOption} className="gap-0">
        {options.map((option) => {
          const label = formatWhereOption?.(option) ?? option;
          return (
            <Pressable
              key={option}
              role="radio"
              aria-label={label}
              aria-checked={option === where}
              onPress={() => chooseOption(option)}
              className="min-h-11 flex-row items-center justify-between"
            >
              <Text>{label}</Text>
              {/* The whole row is the radio button: its dot takes no press of its own. */}
              <View aria-hidden pointerEvents="none">
                <RadioGroupItem value={option} tabIndex={-1} />
              </View>
            </Pressable>
          );
        })}
      </RadioGroup>
    </View>
  );
}
