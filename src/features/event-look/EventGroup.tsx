import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useNavigateToGroupProfile } from '@/shell/navigation/go/people';
import { VexoVerified } from '@/ui/foundation/icons/VexoVerified';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { HeaderSkeleton, LegacySkeleton } from '@/ui/foundation/media/skeletons';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, EXPLORE_HEADER_TEXT, normalize, Spacing } from '@/ui/foundation/tokens/measures';

interface EventGroupProps {
  groupInfo: { groupId?: string; aviUri?: string; name: string; verified?: boolean; followsGroup?: boolean };
  textColor?: string;
  maxWidth?: number;
  style?: StyleProp<ViewStyle>;
}

/** Who organizes an event. With a `groupId` it leads to their profile. */
export function EventGroup({ groupInfo, textColor = Colors.white, maxWidth, style }: EventGroupProps) {
  const { groupId, aviUri, name, verified = false, followsGroup = false } = groupInfo;
  const { width } = useDimensions();
  const navigateToGroupProfile = useNavigateToGroupProfile();

  return (
    <PressableScaled
      role={groupId ? 'link' : undefined}
      aria-label={groupId ? name : undefined}
      disabled={!groupId}
      onPress={() => groupId && navigateToGroupProfile({ id: groupId })}
      style={[styles.shrinking, style]}
      animatedViewProps={{ style: styles.line }}
    >
      {!!aviUri && <EventGroupIcon uri={aviUri} iconSize={normalize(13)} />}
      <Paragraph
        variants={['small', 'semibold']}
        numberOfLines={1}
        style={{ color: textColor, maxWidth: maxWidth ?? width - 100, flexShrink: 1 }}
        testID="GroupName"
      >
        {name}
      </Paragraph>
      {verified && (
        <View testID="GroupVerifiedBadge">
          <VexoVerified width={normalize(13)} />
        </View>
      )}
      {followsGroup && (
        <Paragraph variants="xs" style={styles.following}>
          Following
        </Paragraph>
      )}
    </PressableScaled>
  );
}

EventGroup.Skeleton = () => (
  <View style={styles.line}>
    <LegacySkeleton width={normalize(25)} height={normalize(25)} borderRadius={BorderRadius.XS} />
    <HeaderSkeleton variant="h5" width={normalize(100)} />
  </View>
);

interface EventGroupIconProps {
  uri: string;
  iconSize?: number;
  iconBorderRadius?: number;
  style?: StyleProp<ImageStyle>;
}

export const EventGroupIcon = ({
  uri,
  iconSize = normalize(25),
  iconBorderRadius = BorderRadius.MAX,
  style,
}: EventGroupIconProps) => (
  <VexoImage
    source={{ uri }}
    recyclingKey={uri}
    style={[{ width: iconSize, height: iconSize, borderRadius: iconBorderRadius }, style]}
    testID="GroupIcon"
  />
);

const styles = StyleSheet.create({
  // The touch area of the line below reaches up, so this one lies over it.
  shrinking: { flexShrink: 1, zIndex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  following: {
    ...EXPLORE_HEADER_TEXT,
    borderRadius: BorderRadius.S,
    borderWidth: 1,
    borderColor: toRGBA(EXPLORE_HEADER_TEXT.color, 0.4),
    padding: 3,
  },
});
