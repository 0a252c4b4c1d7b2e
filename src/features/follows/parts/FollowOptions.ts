/** What a screen adds to a follow or a block. Unlike the callbacks of `mutate`, these run even when it has gone. */
export interface FollowOptions<Variables> {
  onMutate?: (variables: Variables) => void;
  onSuccess?: (result: unknown, variables: Variables) => void;
  onError?: (error: unknown, variables: Variables) => void;
  onSettled?: () => void;
}
