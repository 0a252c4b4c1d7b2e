import { setTimeout } from 'node:timers/promises';
import type { Page } from 'playwright-core';

export type Point = [x: number, y: number];

/** Real touches, which scroll and snap as a mouse does not. */
export async function fingersOn(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', points: Point[] = [], timestamp?: number) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      timestamp,
      touchPoints: points.map(([x, y], id) => ({ x, y, id })),
    });

  /** Moves each finger from its first point to its second. The touches carry their own times: a slow machine still flings. */
  async function drag(...fingers: [from: Point, to: Point][]) {
    const began = Date.now() / 1000;
    const STEPS = 8;
    for (let step = 0; step <= STEPS; step++) {
      const share = step / STEPS;
      const points = fingers.map(
        ([from, to]): Point => [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share],
      );
      await touch(step ? 'touchMove' : 'touchStart', points, began + step * 0.012);
    }
    await touch('touchEnd', [], began + 0.1);
  }

  /** The touches carry their own times, and none waits for the one before: a slow machine can't pull the two apart. */
  async function tapTwice(point: Point, pauseMs = 200) {
    const began = Date.now() / 1000;
    const tap = (at: number) => [touch('touchStart', [point], at), touch('touchEnd', [], at + 0.05)];
    const first = tap(began);
    await setTimeout(pauseMs);
    await Promise.all([...first, ...tap(began + pauseMs / 1000)]);
  }

  return { drag, tapTwice, press: (point: Point) => touch('touchStart', [point]), lift: () => touch('touchEnd') };
}
