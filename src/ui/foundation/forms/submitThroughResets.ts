import type { FieldValues, SubmitErrorHandler, SubmitHandler, UseFormHandleSubmit } from 'react-hook-form';

/**
 * For forms that follow the server's record. React Hook Form drops a press on "Save" without a word when a newer record
 * resets the form while it is being validated, so it is validated again.
 */
export const submitThroughResets =
  <Values extends FieldValues, Output>(handleSubmit: UseFormHandleSubmit<Values, Output>) =>
  (onValid: SubmitHandler<Output>, onInvalid?: SubmitErrorHandler<Values>) => {
    async function submit(): Promise<void> {
      let isJudged = false;
      await handleSubmit(
        (values) => {
          isJudged = true;
          return onValid(values);
        },
        (errors) => {
          isJudged = true;
          return onInvalid?.(errors);
        },
      )();
      if (!isJudged) await submit();
    }
    return submit;
  };
