import { withRoomForContent } from './withRoomForContent';

test.each([
  [['40%'], 568, ['59%']],
  [['70%'], 568, ['90%']],
  [['100%'], 568, ['100%']],
  [['40%'], 932, ['40%']],
  [[350], 568, [350]],
  [['70%', '90%'], 568, ['70%', '90%']],
])('%j on a screen %d high is %j', (given, height, drawn) => {
  expect(withRoomForContent(given, height)).toEqual(drawn);
});
