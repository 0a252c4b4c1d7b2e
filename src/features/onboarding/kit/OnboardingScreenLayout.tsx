import type { ReactNode } from 'react';
import { View } from 'react-native';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { cn } from '@/ui/foundation/tokens/cn';
import { MAX_CONTENT_WIDTH, useScreenBreakpoint, useScreenIsBiggerThan } from './breakpoints';
import { FittedText } from './FittedText';

interface Props {
  title: string;
  titleAccessory?: ReactNode;
  body: ReactNode;
  footer: ReactNode;
  bodyClassName?: string;
  footerClassName?: string;
  titleContainerClassName?: string;
  disableSafeArea?: boolean;
}

const column = { width: '100%', maxWidth: MAX_CONTENT_WIDTH } as const;

/** The frame of a step with something to fill in: a title of one line, the body, and the buttons. */
export function OnboardingScreenLayout({
  title,
  titleAccessory,
  body,
  footer,
  bodyClassName,
  footerClassName,
  titleContainerClassName,
  disableSafeArea = false,
}: Props) {
  const isWide = useScreenIsBiggerThan('lg');
  const isMediumHeight = useScreenBreakpoint('height') === 'md';

  return (
    <VEXOSafeArea edges={disableSafeArea ? [] : ['top']} className="flex-1 items-center">
      <View className="flex-1 justify-around" style={column}>
        <View
          className={cn(
            'gap-2 px-5 pt-6',
            isWide && 'items-center',
            isMediumHeight && 'pt-10',
            titleContainerClassName,
          )}
        >
          <FittedText
            variant="h2"
            isCentered={isWide}
            aria-hidden={!title}
            className={cn(isMediumHeight ? 'text-4xl' : 'text-5xl', 'leading-tight')}
          >
            {title || ' '}
          </FittedText>
          {titleAccessory}
        </View>
        <View className={cn('h-4/5 shrink justify-around px-3', bodyClassName, isMediumHeight && 'mt-0 mb-10')}>
          {body}
        </View>
      </View>
      <View className={footerClassName} style={column}>
        {footer}
      </View>
    </VEXOSafeArea>
  );
}
