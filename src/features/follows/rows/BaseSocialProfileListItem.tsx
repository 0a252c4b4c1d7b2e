import type { Href } from 'expo-router';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { VexoVerified } from '@/ui/foundation/icons/VexoVerified';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';
import type { RowImageProps } from '../AccountImage';
import type { SocialProfile } from '../SocialProfile';
import { ProfileSecondaryActionModal, type SecondaryAction } from './ProfileSecondaryActionModal';

interface Props {
  profile: SocialProfile;
  action: ReactNode;
  Image: ComponentType<RowImageProps>;
  /** Without it the row opens nothing. */
  profileLink?: Href;
  secondaryActions?: SecondaryAction[];
}

export function BaseSocialProfileListItem({ profile, action, Image, profileLink, secondaryActions }: Props) {
  const { name, handle, avi, isVerified } = profile;
  const { navigate } = useSafeRouter();
  return (
    <View style={rowStyles.row}>
      <Pressable
        role={profileLink ? 'link' : undefined}
        disabled={!profileLink}
        onPress={() => profileLink && navigate(profileLink)}
        style={({ pressed }) => [rowStyles.who, pressed && styles.pressed]}
      >
        <Image source={{ uri: avi }} name={name} />
        <View style={rowStyles.lines}>
          <View style={styles.nameLine}>
            <Paragraph variants="semibold" numberOfLines={1} style={styles.name}>
              {name}
            </Paragraph>
            {isVerified && <VexoVerified width={12} />}
          </View>
          {!!handle && <Paragraph variants="grey" numberOfLines={1} style={styles.handle}>{`@${handle}`}</Paragraph>}
        </View>
      </Pressable>
      {action}
      {secondaryActions && <ProfileSecondaryActionModal name={name} actions={secondaryActions} />}
    </View>
  );
}

export const rowStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M, paddingHorizontal: Spacing.XL },
  who: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.L, minHeight: 44 },
  lines: { flex: 1 },
});

const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  name: { flexShrink: 1, fontSize: normalize(17) },
  handle: { fontSize: normalize(14) },
});
