import { X } from 'lucide-react-native';
import { Icon } from '@/ui/foundation/icons/Icon';
import { VexoLogo } from '@/ui/foundation/icons/marks';
import { Row } from '@/ui/foundation/layout/stacks';
import { Button } from '@/ui/foundation/press/Button';
import { Colors } from '@/ui/foundation/tokens/colors';

/** The top row of what opens over the takeover. */
export const LogoAndClose = ({ iconSize, onClose }: { iconSize: number; onClose: () => void }) => (
  <Row justify="between" className="w-full">
    <VexoLogo size={25} color={Colors.white} />
    <Button variant="ghost" className="-mr-2 size-11 px-0" aria-label="Close" onPress={onClose}>
      <Icon as={X} size={iconSize} className="text-white" />
    </Button>
  </Row>
);
