import {
  ArrowLeft,
  Camera,
  Check,
  Crown,
  Ellipsis,
  Eye,
  Flashlight,
  Heart,
  Image,
  Link,
  type LucideProps,
  Pencil,
  Plus,
  Share,
  SlidersVertical,
  SwitchCamera,
  Trash2,
  X,
} from 'lucide-react-native';
import type { ComponentType } from 'react';
import {
  CameraFilled,
  ContactlessCircle,
  Facebook,
  Instagram,
  LinkedIn,
  SnapChat,
  TwitterXLogo,
} from '../icons/brandGlyphs';

interface Drawing {
  icon: ComponentType<LucideProps>;
  /** What a screen reader says, unless the caller knows better. */
  label: string;
  isFilled?: boolean;
}

export const circleButtonDrawings = {
  arrowLeft: { icon: ArrowLeft, label: 'Back' },
  check: { icon: Check, label: 'Done' },
  pencil: { icon: Pencil, label: 'Edit' },
  pencilFilled: { icon: Pencil, label: 'Edit', isFilled: true },
  plus: { icon: Plus, label: 'Add' },
  x: { icon: X, label: 'Close' },
  instagram: { icon: Instagram, label: 'Instagram' },
  twitter: { icon: TwitterXLogo, label: 'X (Twitter)' },
  link: { icon: Link, label: 'Link' },
  linkedIn: { icon: LinkedIn, label: 'LinkedIn' },
  snapchat: { icon: SnapChat, label: 'Snapchat' },
  facebook: { icon: Facebook, label: 'Facebook' },
  more: { icon: Ellipsis, label: 'More' },
  heart: { icon: Heart, label: 'Like' },
  'solid-heart': { icon: Heart, label: 'Unlike', isFilled: true },
  eye: { icon: Eye, label: 'View' },
  camera: { icon: Camera, label: 'Camera' },
  'camera-filled': { icon: CameraFilled, label: 'Camera', isFilled: true },
  trash: { icon: Trash2, label: 'Delete' },
  gallery: { icon: Image, label: 'Choose a picture' },
  equalizer: { icon: SlidersVertical, label: 'Filter' },
  'switch-cameras': { icon: SwitchCamera, label: 'Switch cameras' },
  flashlight: { icon: Flashlight, label: 'Flashlight' },
  'sell-at-the-door': { icon: ContactlessCircle, label: 'Sell at the door' },
  share: { icon: Share, label: 'Share' },
  crown: { icon: Crown, label: 'Crown' },
} satisfies Record<string, Drawing>;

export const findDrawing = (type: string): Drawing | undefined =>
  circleButtonDrawings[type as keyof typeof circleButtonDrawings];
