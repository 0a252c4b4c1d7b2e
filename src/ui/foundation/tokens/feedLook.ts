/** The colours of an event's feed, for what takes no class names: spinners, sheets, gradients. */
export const FeedLook = {
  light: { background: '#FFFFFF', text: '#171717', searchText: '#737373', sheet: '#FAFAFA', sheetBorder: undefined },
  dark: {
    background: '#171717',
    text: '#FAFAFA',
    searchText: '#A3A3A3',
    sheet: '#171717',
    sheetBorder: 'rgba(255, 255, 255, 0.1)',
  },
  sheetHandle: '#A1A1AA',
};
