import { Alert } from 'react-native';

export const alert: typeof Alert.alert = (...request) => Alert.alert(...request);
