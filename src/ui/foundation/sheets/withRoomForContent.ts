import type { BottomSheetModalProps } from '@gorhom/bottom-sheet';

type SnapPoints = BottomSheetModalProps['snapPoints'];

const DESIGN_HEIGHT = 844;
/** Some of the page stays in sight, where a press closes the sheet. */
const MOST_PERCENT = 90;

/** A sheet of one height, given as a share of the screen, keeps on a lower screen the points that its content needs. */
export function withRoomForContent(snapPoints: SnapPoints, screenHeight: number): SnapPoints {
  if (!Array.isArray(snapPoints) || snapPoints.length !== 1 || typeof snapPoints[0] !== 'string') return snapPoints;
  const percent = Number.parseFloat(snapPoints[0]);
  const needed = Math.min(Math.round((percent * DESIGN_HEIGHT) / screenHeight), MOST_PERCENT);
  return needed > percent ? [`${needed}%`] : snapPoints;
}
