import {
  Children,
  type ComponentProps,
  cloneElement,
  createContext,
  isValidElement,
  type ReactNode,
  useContext,
  useId,
} from 'react';
import {
  Controller,
  type ControllerProps,
  type FieldPath,
  type FieldValues,
  useFormContext,
  useFormState,
} from 'react-hook-form';
import { View } from 'react-native';
import { Text } from '../text/Text';
import { cn } from '../tokens/cn';

type ViewProps = ComponentProps<typeof View>;

/** Stacks a field's label, the field and its messages. */
export const InputWrapper = ({ className, ...view }: ViewProps) => (
  <View className={cn('flex w-full gap-2', className)} {...view} />
);

/** A line of text beside a field: the class names are the text's, everything else is the view's around it. */
const FieldText = ({ className, children, ...view }: ViewProps) => (
  <View {...view}>
    <Text variant="small" className={className}>
      {children}
    </Text>
  </View>
);

export const InputLabel = ({ className, ...text }: ViewProps) => (
  <FieldText className={cn('font-sans-medium', className)} {...text} />
);

export const InputHelper = ({ className, ...text }: ViewProps) => (
  <FieldText className={cn('font-sans text-muted-foreground leading-5', className)} {...text} />
);

export const InputError = ({ className, ...text }: ViewProps) => (
  <FieldText className={cn('font-sans text-destructive leading-5', className)} {...text} />
);

/** Takes the whole form object: `<Form {...form}>`. What stands in a sheet needs it inside the sheet. */
export { FormProvider as Form, useFormContext } from 'react-hook-form';

const FieldContext = createContext<{ name: string } | null>(null);
const ItemContext = createContext({ id: '' });

/** Binds one field; `render` draws it, usually as a `FormItem`. */
export const FormField = <Values extends FieldValues, Name extends FieldPath<Values>>(
  props: ControllerProps<Values, Name>,
) => (
  <FieldContext value={{ name: props.name }}>
    <Controller {...props} />
  </FieldContext>
);

/** Gives the parts of one field shared identifiers. */
export const FormItem = (props: ViewProps) => (
  <ItemContext value={{ id: useId() }}>
    <InputWrapper {...props} />
  </ItemContext>
);

export function useFormField() {
  const field = useContext(FieldContext);
  if (!field) throw new Error('useFormField should be used within <FormField>');
  const { id } = useContext(ItemContext);
  const { control, getFieldState } = useFormContext();
  // The form object never changes its identity, so only a subscription brings its news.
  const formState = useFormState({ control, name: field.name });
  return {
    id,
    name: field.name,
    formItemId: `${id}-form-item`,
    formDescriptionId: `${id}-form-item-description`,
    formMessageId: `${id}-form-item-message`,
    ...getFieldState(field.name, formState),
  };
}

export const FormLabel = InputLabel;

/** Tells the input inside it whether its field is in error. */
export function FormControl({ children }: { children: ReactNode }) {
  const error = !!useFormField().error;
  return Children.map(children, (child) =>
    isValidElement<object>(child) ? cloneElement(child, { error, 'aria-invalid': error } as object) : child,
  );
}

export const FormDescription = (props: ViewProps) => (
  <InputHelper nativeID={useFormField().formDescriptionId} {...props} />
);

/** The field's error, else its children, else nothing. */
export function FormMessage({ children, ...props }: ViewProps) {
  const { error, formMessageId } = useFormField();
  const text = error ? String(error.message ?? '') : children;
  if (!text) return null;
  return (
    <InputError nativeID={formMessageId} {...props}>
      {text}
    </InputError>
  );
}
