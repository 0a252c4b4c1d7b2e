import { useWindowDimensions } from 'react-native';

/** Whether the room around the total would leave none for the list. */
export const useIsShortScreen = () => useWindowDimensions().height < 700;
