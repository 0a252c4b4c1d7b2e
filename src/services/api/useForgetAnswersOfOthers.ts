import { useEffect } from 'react';
import { identityOf } from '../session/authStorage';
import { getSession, subscribeToSession } from '../session/session';
import { forgetAnswers, queryClient } from './queryClient';

/** Answers belong to the person they were given to: who signs in gets none of those of somebody else. */
export function useForgetAnswersOfOthers() {
  useEffect(() => {
    let { auth } = getSession();
    return subscribeToSession(() => {
      const before = auth;
      auth = getSession().auth;
      if (!auth || (before && identityOf(auth) === identityOf(before))) return;
      if (before) forgetAnswers(queryClient);
      else queryClient.invalidateQueries();
    });
  }, []);
}
