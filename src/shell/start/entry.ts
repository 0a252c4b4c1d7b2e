import 'react-native-get-random-values'; // before anything that makes a random identifier
import 'expo-router/entry';
