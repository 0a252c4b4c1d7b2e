export type YouTubeProps = {
  videoId: string;
  height: number;
  cornerRadius: number;
  /** False while another page lies above, where nothing may play on. */
  isInSight: boolean;
  /** The player has come, and can be pressed. */
  onReady?: () => void;
};
