import { WebViewAuthOverlay } from './login-page/WebViewAuthOverlay';
import { BaseAuthTakeover } from './takeover/BaseAuthTakeover';
import { UnauthedScreenVariant } from './takeover/UnauthedScreenVariant';

/** The ways to ask for a sign-in in place of a screen's content. Before a single action, use `useAuthAnywhereModal`. */
export const AuthTakeover = {
  Base: BaseAuthTakeover,
  UnauthedPage: UnauthedScreenVariant,
  WebViewAuthOverlay,
};
