import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/foundation/tokens/colors';
import { DeprecatedNewOrderCard, type DeprecatedNewOrderCardProps } from './DeprecatedNewOrderCard';
import { FlipContainer } from './FlipContainer';
import { VexoQRCode } from './VexoQRCode';

type Props = DeprecatedNewOrderCardProps & {
  height: number;
  isFlipped?: boolean;
  /** An order without a code has no back. */
  flippable: boolean;
};

/** The height of the corners' texts, above and below the code. */
const TEXTS_HEIGHT = 104;

/** An order that turns from its flyer to a plain code. */
export const DeprecatedFlippableNewOrderCard = ({ isFlipped = false, flippable, ...card }: Props) => (
  <View style={{ height: card.height }}>
    <FlipContainer
      isFlipped={isFlipped}
      Front={<DeprecatedNewOrderCard {...card} />}
      Back={
        flippable && (
          <DeprecatedNewOrderCard
            {...card}
            textColor={Colors.black}
            backgroundComponent={<View style={[StyleSheet.absoluteFill, { backgroundColor: Colors.white }]} />}
            centerComponent={
              <VexoQRCode
                data={card.hideQrCode ? undefined : card.order.qrPayload}
                pieceSize={7}
                maxSize={card.height - TEXTS_HEIGHT}
                padding={0}
              />
            }
          />
        )
      }
    />
  </View>
);
