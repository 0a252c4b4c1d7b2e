import { ShrinkToFit } from '@/ui/foundation/text/ShrinkToFit';
import { Text, type TextProps } from '@/ui/foundation/text/Text';

/** A headline of one line, as large as its room allows. */
export const FittedText = ({ isCentered, ...text }: TextProps & { isCentered?: boolean }) => (
  <ShrinkToFit isCentered={isCentered}>
    <Text {...text} allowFontScaling={false} />
  </ShrinkToFit>
);
