import Svg, { Circle, Path } from 'react-native-svg';

type Props = { size: number; primaryColor: string; secondaryColor: string };

/** A cake with one piece cut. */
export const SharecutIcon = ({ size, primaryColor, secondaryColor }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" role="presentation">
    <Circle cx={12} cy={12} r={11} fill={primaryColor} />
    <Path d="M23.5 12H12L17.75 2" fill="none" stroke={secondaryColor} strokeWidth={2} strokeLinejoin="round" />
  </Svg>
);
