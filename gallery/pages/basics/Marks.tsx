/*
 * Shows the brand marks, the loader and a few glyphs at several sizes. Most take their colour from
 * a text class, so they change with the page's theme, while the loader is placed on a dark surface
 * of its own. The glyphs appear twice, once through the Icon wrapper and once rendered directly,
 * so that the two ways of sizing and colouring them can be compared.
 */
import { View } from 'react-native';
import { Bell, BellOff, BellRing, X } from '@/ui/foundation/icons/glyphs';
import { Icon } from '@/ui/foundation/icons/Icon';
import {
  ParenthesisLeft,
  ParenthesisRight,
  VexoLogo,
  VexoWordMarkLogoWithParenthesis,
} from '@/ui/foundation/icons/marks';
import { VexoLoader } from '@/ui/foundation/loading/VexoLoader';
import { Text } from '@/ui/foundation/text/Text';
import { Dark } from '../../Dark';
import { Specimen } from '../../Specimen';

/**
 * The titles of the two glyph specimens list their contents from left to right, so title and order
 * have to change together. The last Icon has no size prop and gets its dimensions from h-8 and w-8
 * instead. The third VexoLogo leaves out its size to show the default beside 160 and 50, and
 * items-end sets all three on one base line. The parentheses are sized by height, and centred on
 * the heading between them.
 */
export function Marks() {
  return (
    <>
      <Specimen name="VexoLogo">
        <View className="flex-row items-end gap-6">
          <VexoLogo size={160} className="text-foreground" />
          <VexoLogo size={50} className="text-foreground" />
          <VexoLogo className="text-muted-foreground" />
        </View>
      </Specimen>
      <Specimen name="VexoWordMarkLogoWithParenthesis">
        <View className="flex-row items-end gap-6">
          <VexoWordMarkLogoWithParenthesis size={180} className="text-foreground" />
          <VexoWordMarkLogoWithParenthesis size={72} className="text-foreground" />
        </View>
      </Specimen>
      <Specimen name="ParenthesisLeft, ParenthesisRight">
        <View className="flex-row items-center">
          <ParenthesisLeft height={45} className="text-foreground" />
          <Text variant="h2">Tonight</Text>
          <ParenthesisRight height={45} className="text-foreground" />
        </View>
      </Specimen>
      <Dark>
        <Specimen name="VexoLoader">
          <VexoLoader />
        </Specimen>
      </Dark>
      <Specimen name="Icon: default; size 16, 24 and 28; stroke 2; by class">
        <View className="flex-row items-center gap-5">
          <Icon as={Bell} />
          <Icon as={BellRing} size={16} />
          <Icon as={BellOff} size={24} />
          <Icon as={X} size={28} />
          <Icon as={Bell} size={24} strokeWidth={2} />
          <Icon as={Bell} className="h-8 w-8 text-muted-foreground" />
        </View>
      </Specimen>
      <Specimen name="X, Bell, BellOff, BellRing by class">
        <View className="flex-row items-center gap-5">
          <X size={24} className="text-foreground" />
          <Bell size={24} className="text-primary" />
          <BellOff size={24} className="text-muted-foreground" />
          <BellRing size={24} className="text-accent-foreground" />
        </View>
      </Specimen>
    </>
  );
}
