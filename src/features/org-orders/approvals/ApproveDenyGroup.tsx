import { CircleCheck, CircleX } from 'lucide-react-native';
import { Colors } from '@/ui/foundation/tokens/colors';
import { IconSizing, Spacing } from '@/ui/foundation/tokens/measures';
import type { ApprovalStatus } from './approvalCalls';
import { ButtonGroup } from './ButtonGroup';

const icons = {
  approved: <CircleCheck size={IconSizing.L} color={Colors.success} />,
  denied: <CircleX size={IconSizing.L} color={Colors.error} />,
};

interface Props {
  items: { title: string; action: ApprovalStatus; mixpanelEvent: string }[];
  onPress: (action: ApprovalStatus) => void;
  disabled?: boolean;
}

export const ApproveDenyGroup = ({ items, onPress, disabled }: Props) => (
  <ButtonGroup>
    {items.map(({ title, action, mixpanelEvent }) => (
      <ButtonGroup.Button
        key={action}
        variant="light"
        icon={icons[action]}
        disabled={disabled}
        mixpanelParams={{ eventName: mixpanelEvent }}
        onPress={() => onPress(action)}
        style={{ paddingHorizontal: Spacing.XS }}
      >
        {title}
      </ButtonGroup.Button>
    ))}
  </ButtonGroup>
);
