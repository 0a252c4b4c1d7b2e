// Takes the place of services/telemetry/useRudderStack in tests that read what a screen tells analytics.

/** Each event and each screen view, as its name and its properties. */
export const tracked = jest.fn();
afterEach(() => tracked.mockClear());

export const rudderStackClient = { track: tracked, screen: tracked, identify() {}, reset() {}, getSessionId() {} };

export const getAnonymousId = async () => undefined;
