import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { currentAddress, renderInApp, signInAs, signInWithPin } from '../../test/localServer';
import { Home } from './Home';

test.each([
  ['a visitor', () => {}, /^\/home$/],
  ['an account', () => signInAs('ada'), /^\/home$/],
  ['door staff', () => signInWithPin(), /^\/groups\/\w{24}\/event\/\w{24}$/],
  [
    'door staff on a new phone',
    () => AsyncStorage.clear().then(() => signInWithPin()),
    /^\/groups\/\w{24}\/event\/\w{24}$/,
  ],
  ['an account on a first run', () => AsyncStorage.clear().then(() => signInAs('ada')), /^\/welcome$/],
])('leads %s to the first screen', async (_, prepare, address) => {
  await prepare();
  renderInApp(<Home />);
  await waitFor(() => expect(currentAddress()).toMatch(address));
});
