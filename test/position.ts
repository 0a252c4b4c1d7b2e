type Position = { latitude: number; longitude: number };

const IN_NEW_YORK: Position = { latitude: 40.7128, longitude: -74.006 };

const setFacilities = (facilities: { geolocation?: object; permissions?: object }) => {
  globalThis.navigator ??= {} as Navigator;
  Object.assign(globalThis.navigator, facilities);
};

afterEach(() => setFacilities({ geolocation: undefined, permissions: undefined }));

/** Allows the app to know where the device is; without a position it never finds out. By default it is refused. */
export const allowLocation = (coords: Position | null = IN_NEW_YORK) => {
  const report = (onFix: (fix: { coords: Position }) => void) => coords && Promise.resolve({ coords }).then(onFix);
  setFacilities({
    permissions: { query: async () => ({ state: 'granted', addEventListener() {}, removeEventListener() {} }) },
    geolocation: { getCurrentPosition: report, watchPosition: report, clearWatch() {} },
  });
};
