import { getWebOrigins } from '@/domain/origins';

export type MediaItem = { type: 'image' | 'gif'; uri: string; id: string; blurhash: string };

const PHOTOGRAPHS: [name: string, blurhash: string][] = [
  ['food-and-drink', 'LHM#a#$j?E=2}YW-ahaOtLWVt5Ef'],
  ['parties', 'L3A[%91E5z+b0cwG}KPDD|%5ROI,'],
  ['electronic', 'L02Q5Cp3kFp3Q8VnV;o%m[fljJba'],
  ['live-music', 'L5BezJ#?#Dv${Mw|$jbu;8r^rrR$'],
  ['comedy', 'L5BnQS}?%1nj=dsobHjt589uIp$j'],
  ['arts-and-culture', 'L8JG$gPpjI^Q?]t8RN+v*|yB,.?A'],
  ['outdoors', 'LDBe:=M~fk%1}_ahj[of0gxtfPNH'],
  ['dating', 'LDFxu;wfofsC|}sBoLoL$Qsps:S1'],
  ['workshops', 'L3DIEbx?WW-T};NJr@f7a3IrW:rt'],
  ['wellness', 'LA2b4^kWaekWqFayaLkWbuahVsf6'],
  ['networking', 'L63Ii2j]a|kDtWa}f6j]j_fQjtfl'],
  ['festivals', 'L3AK1}-VENyU*G%2-9raxTJ.E%ER'],
];
const GIF_COUNT = 10;

const shuffled = <Item>(items: Item[]) =>
  items
    .map((item) => ({ item, place: Math.random() }))
    .sort((a, b) => a.place - b.place)
    .map(({ item }) => item);

/** The pictures are our own, because the resizer takes no others. */
export function buildMedia(): MediaItem[] {
  const pictures = `${getWebOrigins().production}/pictures`;
  const time = Date.now();
  const images = Array.from({ length: 100 }, (_, i): MediaItem => {
    const [name, blurhash] = PHOTOGRAPHS[i % PHOTOGRAPHS.length];
    const uri = `${pictures}/scenes/${name}/square.jpg?w=4000&q=100&cacheBust=${i}&t=${time}`;
    return { type: 'image', id: `img-${i}`, uri, blurhash };
  });
  const gifs = Array.from({ length: 50 }, (_, j): MediaItem => {
    const [, blurhash] = PHOTOGRAPHS[(j + 5) % PHOTOGRAPHS.length];
    return {
      type: 'gif',
      id: `gif-${j}`,
      uri: `${pictures}/loops/${j % GIF_COUNT}.gif?cacheBust=${j}&t=${time}`,
      blurhash,
    };
  });
  return shuffled([...images, ...gifs]);
}

/** Makes 100 MB of text, and joins it: an engine keeps a repeated text as a few references until it is read. */
export function allocateData() {
  const kilobytes = Array<string>(1024).fill('x'.repeat(1024));
  return Array.from({ length: 100 }, () => kilobytes.join(''));
}
