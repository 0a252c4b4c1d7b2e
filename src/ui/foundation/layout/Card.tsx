import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Text, TextClassContext, type TextProps } from '../text/Text';
import { cn } from '../tokens/cn';

type ViewProps = ComponentProps<typeof View>;

export const Card = ({ className, ...view }: ViewProps) => (
  <TextClassContext value="text-card-foreground">
    <View
      className={cn(
        'flex flex-col gap-6 rounded-xl border border-border bg-card py-6 shadow-black/5 shadow-sm',
        className,
      )}
      {...view}
    />
  </TextClassContext>
);

export const CardHeader = ({ className, ...view }: ViewProps) => (
  <View className={cn('flex flex-col gap-1.5 px-6', className)} {...view} />
);

export const CardTitle = ({ className, ...text }: TextProps) => (
  <Text
    role="heading"
    aria-level={3}
    className={cn('-mb-0.5 pb-0.5 font-sans-medium leading-none', className)}
    {...text}
  />
);

export const CardDescription = ({ className, ...text }: TextProps) => (
  <Text className={cn('text-muted-foreground text-sm', className)} {...text} />
);

export const CardContent = ({ className, ...view }: ViewProps) => <View className={cn('px-6', className)} {...view} />;

export const CardFooter = ({ className, ...view }: ViewProps) => (
  <View className={cn('flex flex-row items-center px-6', className)} {...view} />
);
