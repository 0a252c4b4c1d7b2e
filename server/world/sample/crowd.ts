import { DEFAULT_ACCOUNT_AVI } from '@/domain';
import type { Account } from '../records';
import { sampleId } from './ids';
import { face } from './pictures';

const NAMES = `
Maya Lindqvist, Jonah Reyes, Priya Raman, Leo Castellanos, Zoe Abernathy, Mateo Vargas, Amara Diallo, Finn Gallagher,
Lucía Ferrer, Kenji Morita, Nora Haddad, Theo Papadakis, Imani Brooks, Elias Novak, Sofia Marchetti, Kwame Asante,
Hana Kim, Rafael Duarte, Ingrid Solberg, Omar Farouk, Chloe Beaumont, Dev Malhotra, Yara Khalil, Marcus Bell,
Tess O'Connor, Hugo Lefèvre, Aisha Bello, Niko Petrov, Camila Rojas, Sam Whitaker, Mei Tanaka, Julian Cross,
Freya Hansen, Andre Baptiste, Leila Rahimi, Oscar Lund, Naomi Clarke, Tariq Aziz, Bea Romano, Caleb Stone,
Anya Volkova, Dominic Hale, Esme Fairchild, Javier Soto, Keiko Watanabe, Malik Johnson, Paloma Cruz, Reuben Katz,
Simone Okoro, Tomás Rivera, Una Byrne, Victor Almeida, Willa Grant, Xavier Monroe, Yuki Sato, Zara Hussain,
Arlo Finch, Blessing Eze, Cyrus Amini, Dahlia Weiss, Emeka Obi, Florence Yip, Gus Moreau, Hazel Thorne,
Idris Cole, June Park, Kofi Mensah, Lena Fischer, Milo Hart, Nadia Petit, Otis Greene, Pia Sørensen
`
  .replaceAll('\n', ' ')
  .split(',')
  .map((name) => name.trim().split(' ') as [string, string]);

/** Every ninth person never chose a picture. */
const hasPicture = (index: number) => index % 9 !== 7;

/** The people one meets on guest lists. */
export const crowd: Account[] = NAMES.map(([firstName, lastName], index) => {
  const username = `${firstName}-${lastName}`
    .normalize('NFD')
    .replace(/[^a-z-]/gi, '')
    .toLowerCase();
  return {
    _id: sampleId('account', username),
    username,
    email: `${username}@example.com`,
    phone: '',
    firstName,
    lastName,
    bio: '',
    avi: hasPicture(index) ? face(username) : DEFAULT_ACCOUNT_AVI,
    confirmed: true,
    vexoVerified: index % 17 === 3,
    createdAt: '2024-09-14T20:00:00.000Z',
  };
});
