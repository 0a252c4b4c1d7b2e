import '@/platform/storage/refusedStorage'; // before anything that stores
import 'react-native-get-random-values'; // before anything that makes a random identifier
import '@/platform/device/origins'; // before the constants that are made from them
import '@/ui/foundation/text/fonts'; // a browser fetches them while the rest starts
import '@/platform/input/guardPage'; // hears of a browser's Back button before the router
import 'expo-router/entry';
