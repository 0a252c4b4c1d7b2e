import { Slot } from 'expo-router';

export const IndexLayout = () => <Slot />;
