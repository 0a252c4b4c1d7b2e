/*
 * Draws one circle button for each known type, then a few with a disabled state, a larger size, a
 * label or their own colours. The type list comes from the drawings table, so a drawing added
 * there appears here without an edit.
 */
import { View } from 'react-native';
import { CircleButton, type CircleButtonType } from '@/ui/foundation/press/CircleButton';
import { circleButtonDrawings } from '@/ui/foundation/press/circleButtonDrawings';
import { Colors } from '@/ui/foundation/tokens/colors';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * Object.keys returns string[], hence the cast. "loading" is appended by hand, and as the types
 * serve as React keys, the table must not hold that name too.
 */
const types = [...Object.keys(circleButtonDrawings), 'loading'] as CircleButtonType[];

export function CircleButtons() {
  const report = useReport();
  return (
    <>
      <Specimen name="Every type">
        <View className="flex-row flex-wrap gap-3">
          {types.map((type) => (
            <CircleButton key={type} type={type} withHaptic onPress={() => report('onPress', type)} />
          ))}
        </View>
      </Specimen>
      <Specimen name="Disabled; large with a label; own colours">
        <View className="flex-row items-center gap-3">
          <CircleButton type="heart" disabled onPress={() => report('onPress', 'disabled')} />
          <CircleButton type="camera" size={96} label="Scan" />
          <CircleButton
            type="share"
            iconColor={Colors.black}
            backgroundColor={Colors.white}
            borderColor={Colors.white}
          />
        </View>
      </Specimen>
    </>
  );
}
