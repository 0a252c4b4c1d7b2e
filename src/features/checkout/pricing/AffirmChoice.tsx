import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { Checkbox } from '@/ui/controls/choice/Checkbox';
import { Row } from '@/ui/foundation/layout/stacks';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Text } from '@/ui/foundation/text/Text';
import { useUpdateCart } from '../cart';
import { AffirmLogo } from './AffirmLogo';

interface Props {
  cartId: string;
  isSelected: boolean;
  disabled: boolean;
}

/** The tick shows what the server knows, or is being told: people pay in the way that they see ticked. */
export function AffirmChoice({ cartId, isSelected, disabled }: Props) {
  const { textPrimary, button } = useEventPageContext().palette;
  const { showFailure } = useToast();
  const { mutate, isPending, variables } = useUpdateCart({
    onError: (error) => showFailure(error, 'Checkout Error'),
  });
  return (
    <Checkbox
      value={isPending ? variables.affirmSelected : isSelected}
      disabled={disabled}
      boxColor={textPrimary}
      onChange={(affirmSelected) => mutate({ cartId, affirmSelected })}
    >
      <Row justify="between">
        <Text className="text-sm" style={{ color: textPrimary }}>
          Pay over time with Affirm
        </Text>
        <AffirmLogo width={40} height={20} color={button.iconActivePrimary} />
      </Row>
    </Checkbox>
  );
}
