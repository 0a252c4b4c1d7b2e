import type { BottomSheetModalProps } from '@gorhom/bottom-sheet';

type SnapPoints = BottomSheetModalProps['snapPoints'];

const DESIGN_HEIGHT = 844;
/** Some of the page stays in sight, where a press closes the sheet. */
const MOST_PERCENT = 90;

/** A sheet with one snap point in percent takes more of a low screen, so that it stays as high as it was designed. */
export function withRoomForContent(snapPoints: SnapPoints, screenHeight: number): SnapPoints {
  if (!Array.isArray(snapPoints) || snapPoints.length !== 1 || typeof snapPoints[0] !== 'string') return snapPoints;
  const percent = Number.parseFloat(snapPoints[0]);
  const needed = Math.min(Math.round((percent * DESIGN_HEIGHT) / screenHeight), MOST_PERCENT);
  return needed > percent ? [`${needed}%`] : snapPoints;
}
