import type { FieldError } from 'react-hook-form';
import { DefaultErrorComponent } from '@/ui/controls/labeled-input/DefaultErrorComponent';

export const ErrorText = ({ error }: { error?: FieldError }) =>
  error && <DefaultErrorComponent errorMessage={error.message} />;
