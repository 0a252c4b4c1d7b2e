import { BadgeCheck } from 'lucide-react-native';
import { Colors } from '../tokens/colors';

type VexoVerifiedProps = { width?: number; height?: number };

/** The seal of accounts and organizations whose identity is known. */
export const VexoVerified = ({ width = 16, height = width }: VexoVerifiedProps) => (
  <BadgeCheck
    role="img"
    aria-label="Verified"
    width={width}
    height={height}
    fill={Colors.verified}
    color={Colors.black}
    // A browser would squeeze the seal beside a long name.
    style={{ flexShrink: 0 }}
  />
);
