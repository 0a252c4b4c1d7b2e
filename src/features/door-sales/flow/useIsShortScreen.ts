import { useWindowDimensions } from 'react-native';

/** There the room around the total would leave none for the list. */
export const useIsShortScreen = () => useWindowDimensions().height < 700;
