/** Runs in each page before the app: looks at the screen as a person would, and keeps count of timers and sounds. */
export function watchPage() {
  if (window !== top) return;
  localStorage.setItem('has_used_app_before', 'yup!');
  localStorage.setItem('stand-in-contacts-granted', 'yes');

  addEventListener('pointerdown', ({ timeStamp }) => Object.assign(window, { pressedAt: timeStamp }), true);
  window.shows = (text) => {
    const found = document.evaluate(`//*[contains(text(), "${text}")]`, document, null, XPathResult.ANY_TYPE);
    for (let element = found.iterateNext(); element; element = found.iterateNext())
      if (element.checkVisibility({ visibilityProperty: true })) return true;
    return false;
  };
  window.isPressed = (label) => document.querySelector(`[aria-label="${label}"][aria-pressed="true"]`) !== null;

  // Where a list has run out of rows, a point meets the ground below them, which is as long as the list.
  window.isFilled = (list) => {
    const { x, y, width, height } = list.getBoundingClientRect();
    const heightAt = (part) =>
      document.elementFromPoint(x + width / 2, y + part * height)?.getBoundingClientRect().height;
    // A header may float over the ends.
    return [0.15, 0.3, 0.45, 0.6, 0.75, 0.9].every((part) => heightAt(part) < list.scrollHeight / 2);
  };
  window.watchFrames = async (list, count, move) => {
    const times = [];
    let filled = 0;
    for (let frame = 0; frame < count; frame++) {
      times.push(await new Promise(requestAnimationFrame));
      move(frame);
      filled += isFilled(list);
    }
    return { speed: (1000 * (count - 1)) / (times.at(-1) - times[0]), filled: filled / count };
  };

  window.timers = new Set();
  window.sounds = new Set();
  const { setTimeout, setInterval, clearTimeout } = window;
  window.setTimeout = (run, delay, ...args) => {
    const timer = setTimeout(() => {
      timers.delete(timer);
      run(...args);
    }, delay);
    timers.add(timer);
    return timer;
  };
  window.setInterval = (...args) => {
    const timer = setInterval(...args);
    timers.add(timer);
    return timer;
  };
  window.clearTimeout = window.clearInterval = (timer) => {
    timers.delete(timer);
    clearTimeout(timer);
  };
  const { play } = HTMLMediaElement.prototype;
  HTMLMediaElement.prototype.play = function () {
    sounds.add(this);
    return play.call(this);
  };
}

/** Milliseconds from the start of the navigation until a text stands on the screen. */
export async function timeTo(page, address, text) {
  await page.goto(address, { waitUntil: 'commit' });
  const shown = await page.waitForFunction((wanted) => shows(wanted) && performance.now(), text, { polling: 'raf' });
  return shown.jsonValue();
}

/** Milliseconds from a press until `shows` or `isPressed` (see above) is true of `wanted`. */
export async function timePress(page, target, condition, wanted) {
  await target.waitFor();
  await page.evaluate(() => Object.assign(window, { pressedAt: undefined }));
  const done = page.waitForFunction(
    ([name, argument]) => window.pressedAt && window[name](argument) && performance.now() - window.pressedAt,
    [condition, wanted],
    { polling: 'raf' },
  );
  await target.click();
  return (await done).jsonValue();
}

/** Scrolls there and back. Gives the frames a second, by the browser's own clock, and the share of them without a gap. */
export const scrollSmoothly = (page) =>
  page.evaluate(() => {
    const boxes = [...document.querySelectorAll('div')].filter((box) => box.checkVisibility());
    const box = boxes.reduce((tallest, one) =>
      one.scrollHeight - one.clientHeight > tallest.scrollHeight - tallest.clientHeight ? one : tallest,
    );
    return watchFrames(box, 240, (frame) => {
      box.scrollTop += frame < 120 ? 25 : -25;
    });
  });

/** Scrolls down until "Row" and a number as high as `row` is on the screen. */
export async function scrollToRow(page, row) {
  const findLast = () => Math.max(...[...document.body.textContent.matchAll(/Row (\d+)/g)].map(([, found]) => found));
  await page.mouse.move(195, 500);
  for (let turns = 0; turns < 1000 && (await page.evaluate(findLast)) < row; turns++) {
    await page.mouse.wheel(0, 1500);
    await page.waitForTimeout(50);
  }
}

/** Has `change` edit the answers of a procedure. It also gets the input. */
export const changeAnswers = (page, serverUrl, procedure, change) =>
  page.route(`**/${procedure}*`, async (route) => {
    const request = route.request();
    if (request.method() !== 'POST') return route.continue();
    const response = await route.fetch({ url: serverUrl + new URL(request.url()).pathname });
    const { result } = await response.json();
    await route.fulfill({ response, json: { result: { data: change(result.data, request.postDataJSON()) } } });
  });

async function getMetrics(devtools) {
  await devtools.send('Performance.enable');
  await devtools.send('HeapProfiler.collectGarbage');
  const { metrics } = await devtools.send('Performance.getMetrics');
  return Object.fromEntries(metrics.map(({ name, value }) => [name, value]));
}

export const getHeapSize = async (devtools) => (await getMetrics(devtools)).JSHeapUsedSize / 2 ** 20;

/** Megabytes of the heap without its machine code, of which the browser makes more the longer anything runs. */
export async function getDataSize(devtools) {
  let text = '';
  const read = ({ chunk }) => (text += chunk);
  devtools.on('HeapProfiler.addHeapSnapshotChunk', read);
  await devtools.send('HeapProfiler.takeHeapSnapshot');
  devtools.off('HeapProfiler.addHeapSnapshotChunk', read);

  const { snapshot, nodes } = JSON.parse(text);
  const { node_fields: fields, node_types: types } = snapshot.meta;
  let bytes = 0;
  for (let at = 0; at < nodes.length; at += fields.length)
    if (!['code', 'native'].includes(types[0][nodes[at]])) bytes += nodes[at + fields.indexOf('self_size')];
  return bytes / 2 ** 20;
}

export async function countLeftovers(page, devtools) {
  const { JSEventListeners: listeners } = await getMetrics(devtools);
  const counted = await page.evaluate(() => ({
    timers: timers.size,
    sounds: [...sounds].filter(({ paused }) => !paused).length,
  }));
  return { ...counted, listeners };
}

/** Milliseconds from a key until the frame after it has been drawn. */
export async function timeKey(page, field) {
  await field.click();
  await page.evaluate(() => {
    window.keyShown = new Promise((resolve) => {
      const measure = ({ timeStamp }) =>
        requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - timeStamp)));
      addEventListener('keydown', measure, { capture: true, once: true });
    });
  });
  await page.keyboard.press('7');
  return page.evaluate(() => window.keyShown);
}
