import { createSheetControl } from './sheetControl';

function setUp() {
  const modal = { present: jest.fn(), dismiss: jest.fn(), close: jest.fn(), forceClose: jest.fn() };
  const control = createSheetControl({ current: modal as never });
  return { modal, ...control };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a sheet that was never presented ignores its closing, and opens afterwards', () => {
  const { modal, handle } = setUp();
  handle.dismiss();
  expect(modal.dismiss).not.toHaveBeenCalled();
  handle.present();
  expect(modal.present).toHaveBeenCalledTimes(1);
});

test('closed before its first layout, a sheet closes as soon as it has moved', () => {
  const { modal, handle, animates, rests } = setUp();
  handle.present();
  handle.forceClose();
  expect(modal.forceClose).not.toHaveBeenCalled();
  animates(0);
  jest.runAllTimers();
  expect(modal.forceClose).toHaveBeenCalledTimes(1);
  rests(); // the sheet could not be turned back
  expect(modal.forceClose).toHaveBeenCalledTimes(2);
});

test('a sheet whose screen goes is dismissed before its first layout, and left to the library afterwards', () => {
  const { modal, handle, unmounts, rests } = setUp();
  unmounts();
  expect(modal.dismiss).not.toHaveBeenCalled();
  handle.present();
  unmounts();
  expect(modal.dismiss).toHaveBeenCalledTimes(1);
  rests();
  unmounts();
  expect(modal.dismiss).toHaveBeenCalledTimes(1);
});

test('opened while it closes, a sheet opens again and nobody hears of the close', () => {
  const { modal, handle, rests, dismissed } = setUp();
  handle.present();
  rests();
  handle.dismiss();
  handle.present();
  expect(dismissed()).toBe(false);
  jest.runAllTimers();
  expect(modal.present).toHaveBeenCalledTimes(2);
});

test('the last word counts: dismissed again before it reopens, a sheet stays closed', () => {
  const { modal, handle, rests, dismissed } = setUp();
  handle.present();
  rests();
  handle.dismiss();
  handle.present();
  handle.dismiss();
  expect(dismissed()).toBe(true);
  jest.runAllTimers();
  expect(modal.present).toHaveBeenCalledTimes(1);
});

test('a sheet takes no presses once it was sent away, unless it stays after all', () => {
  const { handle, animates, rests, isLeaving } = setUp();
  const states = [() => handle.present(), rests, () => handle.close(), () => animates(0), () => animates(-1), rests];
  const leaves = states.map((happens) => {
    happens();
    return isLeaving();
  });
  expect(leaves).toEqual([false, false, true, false, true, false]);
});
