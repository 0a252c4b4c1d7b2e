import { DEFAULT_ACCOUNT_AVI, plain } from '@/domain';
import { blankAccount } from '../accounts/accounts';
import type { Account } from '../accounts/records';
import { accountIdOf } from './ids';
import { face } from './pictures';

// Women and men take turns; the number is the tone of the skin.
const NAMES = `
Maya Lindqvist 1, Jonah Reyes 3, Priya Raman 4, Leo Castellanos 3, Zoe Abernathy 1, Mateo Vargas 3, Amara Diallo 6,
Finn Gallagher 1, Lucía Ferrer 2, Kenji Morita 2, Nora Haddad 3, Theo Papadakis 2, Imani Brooks 5, Elias Novak 1,
Sofia Marchetti 2, Kwame Asante 6, Hana Kim 2, Rafael Duarte 4, Ingrid Solberg 1, Omar Farouk 4, Chloe Beaumont 1,
Dev Malhotra 4, Yara Khalil 3, Marcus Bell 5, Tess O'Connor 1, Hugo Lefèvre 1, Aisha Bello 6, Niko Petrov 1,
Camila Rojas 3, Sam Whitaker 2, Mei Tanaka 2, Julian Cross 4, Freya Hansen 1, Andre Baptiste 6, Leila Rahimi 3,
Oscar Lund 1, Naomi Clarke 5, Tariq Aziz 4, Bea Romano 2, Caleb Stone 1, Anya Volkova 1, Dominic Hale 5, Esme Fairchild 1,
Javier Soto 3, Keiko Watanabe 2, Malik Johnson 6, Paloma Cruz 3, Reuben Katz 2, Simone Okoro 6, Tomás Rivera 3,
Una Byrne 1, Victor Almeida 4, Willa Grant 2, Xavier Monroe 5, Yuki Sato 2, Wes Dalton 1, Zara Hussain 4, Arlo Finch 1,
Blessing Eze 6, Cyrus Amini 3, Dahlia Weiss 1, Emeka Obi 6, Florence Yip 2, Gus Moreau 2, Hazel Thorne 1, Idris Cole 5,
June Park 2, Kofi Mensah 6, Lena Fischer 1, Milo Hart 2, Nadia Petit 3, Otis Greene 5, Pia Sørensen 1, Pierce Donnelly 1,
Ella Napier 2, Pierre Fontaine 5, Piera Conti 2, Owen Pierson 1, Jade Dampier 4
`
  .trim()
  .split(/,\s+/)
  .map((entry) => {
    const [firstName, lastName, tone] = entry.split(' ');
    return { firstName, lastName, tone: Number(tone) - 1 };
  });

const usernameOf = (firstName: string, lastName: string) => plain(`${firstName}-${lastName}`).replace(/[^a-z-]/g, '');

type Look = { isFeminine: boolean; tone: number };
const looks = new Map<string, Look>([
  ['ada', { isFeminine: true, tone: 5 }],
  ['cleo', { isFeminine: true, tone: 2 }],
  ['dan', { isFeminine: false, tone: 1 }],
  ['olivia', { isFeminine: true, tone: 0 }],
  ['vera', { isFeminine: true, tone: 3 }],
  ['petra', { isFeminine: true, tone: 0 }],
  ['henry', { isFeminine: false, tone: 0 }],
  ['xenia', { isFeminine: true, tone: 1 }],
  ['yusuf', { isFeminine: false, tone: 2 }],
  ['walt', { isFeminine: false, tone: 5 }],
  ['jules', { isFeminine: false, tone: 4 }],
  ['lola', { isFeminine: true, tone: 3 }],
  ['mona', { isFeminine: true, tone: 2 }],
  ['mick', { isFeminine: false, tone: 0 }],
  ['marisol-vey', { isFeminine: true, tone: 2 }],
  ['dj-pontoon', { isFeminine: false, tone: 4 }],
  ['ines-calder', { isFeminine: true, tone: 0 }],
  ['kiri-ota', { isFeminine: true, tone: 1 }],
  ...NAMES.map(({ firstName, lastName, tone }, index): [string, Look] => [
    usernameOf(firstName, lastName),
    { isFeminine: index % 2 === 0, tone },
  ]),
]);

/** What a person's picture has to show. */
export const lookOf = (username: string) => looks.get(username);

/** Every ninth person never chose a picture. */
const hasPicture = (index: number) => index % 9 !== 7;

/** The people one meets on guest lists. */
export const crowd: Account[] = NAMES.map(({ firstName, lastName }, index) => {
  const username = usernameOf(firstName, lastName);
  return {
    ...blankAccount(accountIdOf(username)),
    username,
    email: `${username}@example.com`,
    firstName,
    lastName,
    avi: hasPicture(index) ? face(username) : DEFAULT_ACCOUNT_AVI,
    confirmed: true,
    vexoVerified: index % 17 === 3,
    createdAt: '2024-09-14T20:00:00.000Z',
  };
});
