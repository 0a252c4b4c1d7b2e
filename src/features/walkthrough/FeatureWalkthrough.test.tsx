import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderInApp } from '../../../test/localServer';
import { FeatureWalkthrough } from './FeatureWalkthrough';

const step = { description: 'How it works', imageUrl: '' };
const mockSettings: Record<string, unknown> = {
  show: true,
  steps: [
    { ...step, title: 'New', primaryButtonLabel: 'Next' },
    { ...step, title: 'And useful', primaryButtonLabel: 'Done' },
  ],
};
jest.mock('@/services/flags/useDynamicConfig', () => ({
  useDynamicConfig: () => ({ get: (key: string, otherwise: unknown) => mockSettings[key] ?? otherwise }),
}));

const open = async (isEligible = true) => {
  renderInApp(
    <>
      <Text>Screen</Text>
      <FeatureWalkthrough dynamicConfigKey="key" dismissalKey="seen" isEligibleToShow={() => isEligible} />
    </>,
  );
  await screen.findByText('Screen');
};

it('leads through its pages once on each device, and only whom it concerns', async () => {
  await open(false);
  expect(screen.queryByText('New')).toBeNull();
  screen.unmount();

  await open();
  fireEvent.press(await screen.findByRole('button', { name: 'Next' }));
  screen.getByText('And useful');
  fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  await waitFor(() => expect(screen.queryByText('And useful')).toBeNull());
  screen.unmount();

  await open();
  expect(screen.queryByText('New')).toBeNull();
});
