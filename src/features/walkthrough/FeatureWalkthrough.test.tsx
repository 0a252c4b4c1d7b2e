import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { renderInApp } from '../../../test/localServer';
import { FeatureWalkthrough } from './FeatureWalkthrough';
import { FeatureWalkthroughModal } from './FeatureWalkthroughModal';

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

function Tour({ tell }: { tell: (what: string) => void }) {
  const [isOpen, setOpen] = useState(false);
  const steps = ['One', 'Two', 'Three'].map((title) => ({
    ...step,
    title,
    primaryButtonLabel: `Leave ${title}`,
    onPrimaryPress: () => tell(title),
  }));
  return (
    <>
      <Text onPress={() => setOpen(true)}>{isOpen ? 'Open' : 'Start'}</Text>
      <FeatureWalkthroughModal
        steps={steps}
        isOpen={isOpen}
        onOpenChange={setOpen}
        initialStepIndex={1}
        onFinished={() => tell('finished')}
      />
    </>
  );
}

it('its sheet opens at the page that is asked for, every time, and tells of the last press', async () => {
  const tell = jest.fn();
  renderInApp(<Tour tell={tell} />);
  for (const round of [1, 2]) {
    fireEvent.press(await screen.findByText('Start'));
    for (const name of ['Leave Two', 'Leave Three']) fireEvent.press(await screen.findByRole('button', { name }));
    expect(tell.mock.calls.flat()).toEqual(Array(round).fill(['Two', 'Three', 'finished']).flat());
  }
});
