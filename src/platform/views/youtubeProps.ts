export type YouTubeProps = {
  videoId: string;
  height: number;
  cornerRadius: number;
  /** The player has come, and can be pressed. */
  onReady?: () => void;
};
