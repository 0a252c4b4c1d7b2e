import { Heart, Pointer } from 'lucide-react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { type DiscoverCategory, useListCategories } from '@/features/event-feeds/useListCategories';
import { useGetAccount } from '@/services/api/data/useGetAccount';
import { useUpdateAccountSettings } from '@/services/api/data/useUpdateAccountSettings';
import { Icon } from '@/ui/foundation/icons/Icon';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Badge } from '@/ui/foundation/press/Badge';
import { haptic } from '@/ui/foundation/press/haptics';
import { Text } from '@/ui/foundation/text/Text';
import { CategorySelectionWheel } from './categories/CategorySelectionWheel';
import { useOnboardingStep } from './flow/useOnboardingStep';
import { AnimatedOnboardingButtonContainer } from './kit/AnimatedOnboardingButtonContainer';
import { FormStepPage, StepFailure } from './kit/FormStepPage';
import { OnboardingScreenLayout } from './kit/OnboardingScreenLayout';

export function CategorySelectionPage() {
  const { counter, complete, skip } = useOnboardingStep('CategorySelection');
  return (
    <FormStepPage counter={counter}>
      <CategorySelection onDone={complete} onSkip={skip} />
    </FormStepPage>
  );
}

const REQUIRED_CATEGORY_COUNT = 3;

/** `onSkip` is offered only when the categories can't be loaded. */
function CategorySelection({ onDone, onSkip }: { onDone: () => void; onSkip: () => void }) {
  const list = useListCategories();
  const account = useGetAccount();

  const failure = failureOf(list);
  if (failure) return <StepFailure {...failure} onSkip={onSkip} />;
  // Once an account has failed to load, asking for it again must not take the wheel away.
  if (!list.data || !account.isFetched) return null;
  const saved = account.data?.account.selectedTopCategories ?? [];
  return <Choice categories={list.data.categories} saved={saved} onDone={onDone} />;
}

function Choice({
  categories,
  saved,
  onDone,
}: {
  categories: DiscoverCategory[];
  saved: string[];
  onDone: () => void;
}) {
  const titleOf = (tag: string) => categories.find(({ internalTag }) => internalTag === tag)?.title;
  // A category that is gone has no card, and so could never be taken off.
  const [selection, setSelection] = useState(() => saved.filter(titleOf));
  const { showFailure } = useToast();
  const save = useUpdateAccountSettings({
    onSuccess: onDone,
    onError: (error) => showFailure(error, 'Something went wrong saving your categories.'),
  });
  const missing = REQUIRED_CATEGORY_COUNT - selection.length;

  function toggle(tag: string) {
    const isSelected = selection.includes(tag);
    if (!isSelected && missing <= 0) return haptic('error');
    haptic('light');
    setSelection(isSelected ? selection.filter((other) => other !== tag) : [...selection, tag]);
  }

  return (
    <OnboardingScreenLayout
      title="take your pick"
      titleAccessory={
        <View role="list" aria-label="Your categories" className="min-h-8 flex-row flex-wrap items-center gap-2">
          {selection.map((tag) => (
            <Badge key={tag} role="listitem">
              <Text allowFontScaling={false} className="font-sans-medium">
                {titleOf(tag)}
              </Text>
            </Badge>
          ))}
        </View>
      }
      bodyClassName="pb-4"
      body={<CategorySelectionWheel categories={categories} selectedCategories={selection} onToggleCategory={toggle} />}
      footer={
        <AnimatedOnboardingButtonContainer
          primaryButtonText={missing > 0 ? `Choose ${missing} ${selection.length ? 'more' : 'categories'}` : 'Done'}
          primaryButtonDisabled={missing > 0 || save.isPending}
          onPressPrimaryButton={() => save.mutate({ selectedTopCategories: selection })}
          secondaryContent={
            <View className="flex-row items-center gap-2 opacity-60">
              <Icon as={missing > 0 ? Pointer : Heart} size={16} />
              <Text className="shrink text-sm">
                {missing > 0 ? 'Tap to select a category.' : 'This helps us find you the best events.'}
              </Text>
            </View>
          }
        />
      }
    />
  );
}
