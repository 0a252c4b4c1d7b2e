import type { LucideProps } from 'lucide-react-native';
import Svg, { Path } from 'react-native-svg';

/** A drawing in the manner of the icon set. */
const drawing =
  (...outlines: string[]) =>
  ({ size = 24, color = 'currentColor', strokeWidth = 2, fill = 'none', ...svg }: LucideProps) => (
    <Svg
      {...svg}
      viewBox="0 0 24 24"
      width={size}
      height={size}
      fill={fill}
      stroke={color}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {outlines.map((outline) => (
        <Path key={outline} d={outline} fillRule="evenodd" />
      ))}
    </Svg>
  );

// Drawings that the icon set lacks. The brands' outlines come from Tabler Icons (MIT licence).
const roundedSquare = 'M3 7a4 4 0 0 1 4-4h10a4 4 0 0 1 4 4v10a4 4 0 0 1-4 4H7a4 4 0 0 1-4-4z';

export const Instagram = drawing(roundedSquare, 'M8.5 12a3.5 3.5 0 1 0 7 0a3.5 3.5 0 0 0-7 0', 'M17 7v.01');
export const LinkedIn = drawing(roundedSquare, 'M8 11v5', 'M8 8v.01', 'M12 16v-5', 'M16 16v-3a2 2 0 1 0-4 0');
export const Facebook = drawing('M7 10v4h3v7h4v-7h3l1-4h-4V8a1 1 0 0 1 1-1h3V3h-3a5 5 0 0 0-5 5v2z');
export const TwitterXLogo = drawing('M4 4l11.733 16H20L8.267 4z', 'M4 20l6.768-6.768m2.46-2.46L20 4');
export const SpotifyLogo = drawing(
  'M3 12a9 9 0 1 0 18 0a9 9 0 0 0-18 0',
  'M8 11.973c2.5-1.473 5.5-.973 7.5.527',
  'M9 15c1.5-1 4-1 5 .5',
  'M7 9c2-1 6-2 10 .5',
);
export const YouTubeLogo = drawing(
  'M2 8a4 4 0 0 1 4-4h12a4 4 0 0 1 4 4v8a4 4 0 0 1-4 4H6a4 4 0 0 1-4-4z',
  'M10 9l5 3l-5 3z',
);
export const SnapChat = drawing(
  'M16.882 7.842a4.882 4.882 0 0 0-9.764 0c0 4.273-.213 6.409-4.118 8.118c2 .882 2 .882 3 3c3 0 4 2 6 2s3-2 6-2c1-2.118 1-2.118 3-3c-3.906-1.709-4.118-3.845-4.118-8.118M3 15.961c4-2.118 4-4.118 1-7.118m17 7.118c-4-2.118-4-4.118-1-7.118',
);
export const ContactlessCircle = drawing(
  'M2 12a10 10 0 1 0 20 0a10 10 0 0 0-20 0',
  'M8 10a4 4 0 0 1 0 4',
  'M11.5 8.5a8 8 0 0 1 0 7',
  'M15 7a12 12 0 0 1 0 10',
);
/** Drawn for a fill, which leaves the lens open. */
export const CameraFilled = drawing(
  'M14 4a2 2 0 0 1 1.76 1.05l.49.9A2 2 0 0 0 18 7h2a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2h2a2 2 0 0 0 1.76-1.05l.49-.9A2 2 0 0 1 10 4zM12 9a4 4 0 1 0 0 8a4 4 0 1 0 0-8z',
);
