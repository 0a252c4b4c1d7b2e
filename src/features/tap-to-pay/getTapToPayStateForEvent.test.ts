import { Platform } from 'react-native';
import type { TapToPayState } from '@/domain/money/payments';
import { type EventSituation, getTapToPayStateForEvent } from './getTapToPayStateForEvent';
import { validateGroupForTapToPay } from './validation';

jest.mock('@/platform/device/buildInfo', () => ({ buildInfo: { isSandboxClient: false } }));

const group = (tapToPayState: TapToPayState, canAcceptPayments = true) => ({
  groupData: { tapToPayState, canAcceptPayments, name: 'Harbour Nights', connectId: 'acct' },
});
const event = (isTapToPayDisabled: boolean, status: 'live' | 'draft' = 'live') => ({
  eventData: { isTapToPayDisabled, status },
});
const owner = { hasEditGroupSettingsPermission: true, hasEditEventSettingsPermission: true };
const pin = { isTicketScannerSession: true };

afterEach(() => jest.restoreAllMocks());

test.each<[string, EventSituation, string, RegExp | undefined]>([
  ['nothing loaded', {}, 'off, dead', /not set up.*Contact/],
  ['not set up', { ...group('not setup'), ...owner }, 'off, dead, banner', /not set up.*Head to/],
  ['not set up, while loading', { ...group('not setup'), ...owner, isFetchingEvent: true }, 'off, dead', /Head to/],
  ['not set up, for a PIN', { ...group('not setup'), ...owner, ...pin }, 'off, dead', /not set up.*Contact/],
  ['disabled', { ...group('disabled'), ...owner }, 'off, dead', /not enabled for the organization. Head to/],
  ['no payments', { ...group('enabled', false), ...owner }, 'on, dead', /Finance Management/],
  ['enabled', { ...group('enabled'), ...owner }, 'on, sells', undefined],
  ['enabled, while loading', { ...group('enabled'), ...owner, isFetchingGroup: true }, 'on', undefined],
  ['enabled, for a PIN', { ...group('enabled'), ...pin }, 'no switch, sells', undefined],
  ['a draft', { ...group('enabled'), ...event(false, 'draft'), ...owner }, 'on', undefined],
  ['the event is off', { ...group('enabled'), ...event(true), ...owner }, 'off', undefined],
  ['the event is off, for staff', { ...group('enabled'), ...event(true) }, 'off, dead', /not enabled for this event/],
])('%s', (_, situation, expected, message) => {
  const state = getTapToPayStateForEvent(situation);
  const slider = state.renderSlider
    ? [state.sliderValue ? 'on' : 'off', state.sliderDisabled && 'dead']
    : ['no switch'];
  const seen = [...slider, state.renderBanner && 'banner', state.sellAtTheDoorAvailable && 'sells'];
  expect(seen.filter(Boolean).join(', ')).toBe(expected);
  expect(state.validationData.failureMessage).toEqual(message && expect.stringMatching(message));
});

test.each([
  ['ios', {}, 0],
  ['android', group('not setup', false), 5],
  ['android', group('not setup'), 2],
  ['android', group('disabled'), undefined],
  ['ios', { ...group('not setup'), localReaderAvailable: false }, 6],
  ['ios', { ...group('enabled'), localReaderAvailable: false }, undefined],
] as const)('on %s, the organization %j fails with %s', (os, situation, code) => {
  jest.replaceProperty(Platform, 'OS', os);
  expect(validateGroupForTapToPay(situation).failureCode).toBe(code);
});
