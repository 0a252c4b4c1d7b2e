/** The browser's text fields know no press. */
export const onTapAt = (report: (x: number) => void): object => ({
  onClick: (event: { nativeEvent: MouseEvent }) => report(event.nativeEvent.offsetX),
});
