type SnapPoint = number | string;

const nothing = ['', '0', '0%'];

/** A sheet without height can't be laid out. */
export const toSnapPoint = (point: SnapPoint): SnapPoint => {
  if (typeof point === 'number') return Math.max(1, point);
  return nothing.includes(point.trim()) ? '1%' : point;
};
