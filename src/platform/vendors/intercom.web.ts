import { alert } from '../dialogs/alert.web';
import type { ChatClient } from './intercom';

let given: string[] = [];

async function note(line: string) {
  given.push(line);
  return true;
}

/** The stand-in needs no keys. In place of the chat it shows what it was given since the last sign-out, in order. */
const standIn: ChatClient = {
  setUserHash: (hash) => note(`Hash ${hash.slice(0, 12)}…`),
  loginUserWithUserAttributes: ({ userId, email }) =>
    note(`Signed in as ${[userId, email].filter(Boolean).join(', ')}`),
  updateUser: ({ email }) => note(`E-mail ${email}`),
  async logout() {
    given = [];
    return true;
  },
  async present() {
    alert('Support chat', given.map((line, index) => `${index + 1}. ${line}`).join('\n') || 'Nobody is signed in.');
    return true;
  },
};

export const loadChatClient = (): ChatClient | undefined => standIn;
