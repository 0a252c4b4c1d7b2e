/*
 * Shows the small controls on the dark backdrop: icon buttons, filled and outlined pills, and the
 * form header button. Enabled samples pass a short word to report, and most words name one sample,
 * so the output tells what was pressed. Loading and disabled pills get no handler, whereas the
 * disabled icon and header buttons get one that reports "never", a word that should not turn up.
 */
import { Send } from 'lucide-react-native';
import { FormHeaderButton } from '@/ui/controls/small-buttons/FormHeaderButton';
import { IconButton, type IconButtonVariant } from '@/ui/controls/small-buttons/IconButton';
import { PillButton } from '@/ui/controls/small-buttons/PillButton';
import { Row } from '@/ui/foundation/layout/stacks';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Dark } from '../../Dark';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * The annotation checks that each entry is a valid variant, but not that the list is complete, so
 * a new variant must be added by hand. Entries serve as React keys and as the reported word, so
 * they must stay unique.
 */
const variants: IconButtonVariant[] = [
  'eye',
  'camera',
  'x-circle',
  'link',
  'edit',
  'gear',
  'check',
  'plus',
  'share',
  'copy',
  'info',
];

/**
 * The disabled icon button lies inside a pressable row to show who receives a touch on it: the
 * expected report is "row". The two pills with icons both report "icon", so the output doesn't
 * tell left from right. The left one omits iconPosition and so shows the default side.
 */
export function SmallButtons() {
  const report = useReport();
  return (
    <Dark>
      <Specimen name="IconButton">
        <Row wrap gap={6}>
          {variants.map((variant) => (
            <IconButton key={variant} variant={variant} onPress={() => report(variant)} />
          ))}
          <IconButton variant="check" size={32} color={Colors.success} onPress={() => report('large')} />
        </Row>
        <Pressable role="button" onPress={() => report('row')} className="h-12 flex-row items-center justify-between">
          <Paragraph>Disabled: the row is pressed</Paragraph>
          <IconButton variant="edit" color={Colors.grey} disabled onPress={() => report('never')} />
        </Pressable>
      </Specimen>
      <Specimen name="PillButton: plain, icon left and right, loading, disabled">
        <PillButton onPress={() => report('pill')}>Enable tap to pay</PillButton>
        <PillButton
          onPress={() => report('icon')}
          icon={{ component: <Send size={16} color={Colors.black} />, iconSpacing: 8 }}
        >
          Send receipt
        </PillButton>
        <PillButton
          onPress={() => report('icon')}
          icon={{ component: <Send size={16} color={Colors.black} />, iconSpacing: 8, iconPosition: 'right' }}
          textVariants={['bold']}
        >
          Send receipt
        </PillButton>
        <PillButton loading>Send receipt</PillButton>
        <PillButton disabled>Send receipt</PillButton>
      </Specimen>
      <Specimen name="PillButton.Outline: plain, loading, disabled">
        <PillButton.Outline onPress={() => report('outline')}>Skip</PillButton.Outline>
        <PillButton.Outline loading loadingText="Sending">
          Skip
        </PillButton.Outline>
        <PillButton.Outline disabled>Skip</PillButton.Outline>
      </Specimen>
      <Specimen name="FormHeaderButton: acts as it is touched">
        <Row>
          <FormHeaderButton onDonePress={() => report('done')} />
          <FormHeaderButton text="Save" onDonePress={() => report('save')} />
          <FormHeaderButton disabled onDonePress={() => report('never')} />
        </Row>
      </Specimen>
    </Dark>
  );
}
