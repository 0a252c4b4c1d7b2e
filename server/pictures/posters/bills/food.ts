import {
  around,
  at,
  circle,
  type Motif,
  mirrored,
  oval,
  path,
  placed,
  rect,
  sparkle,
  stroke,
  times,
  turned,
} from './shapes';

const shell =
  'M0 -290C50 -290 70 -235 58 -190C45 -110 20 -70 0 -70C-20 -70 -62 -120 -66 -195C-70 -250 -45 -290 0 -290Z';

export const oysters: Motif = () => [
  circle(0, 0, 320, '#dcebea'),
  circle(0, 0, 298, '#f7fbf8'),
  around(
    7,
    () =>
      path(shell, '#5b6b73') +
      placed(0, -34, 0, 0.82, path(shell, '#cfc8bb')) +
      oval(-2, -200, 33, 52, '#f3dfc4', 8) +
      oval(6, -208, 13, 19, '#d8b48c'),
  ),
  circle(0, 0, 56, '#f7c928'),
  around(8, () => path('M0 -5L-15 -42Q0 -49 15 -42Z', '#fff2a8')),
];

export const noodles: Motif = () => [
  times(6, (index) => stroke(`M${-70 + index * 24} ${-215 - index * 5}q-22 60 0 120t0 130`, '#ffe2a0', 14)),
  stroke('M-150 -190L310 -290M-150 -225L310 -255', '#f6efe2', 13),
  rect(-235, -80, 90, 120, '#2f6b4f', { transform: 'rotate(-14)' }),
  oval(165, 5, 62, 50, '#fff'),
  circle(165, 0, 27, '#ffa928'),
  path('M-290 20H290C290 160 200 235 110 258V295H-110V258C-200 235 -290 160 -290 20Z', '#ff4b3e'),
  stroke(`M-240 105${'v-38h30v38h30'.repeat(8)}`, '#ffe9d6', 9),
];

export const pizza: Motif = () => [
  turned(
    16,
    path('M-225 -205Q0 -290 225 -205L0 320Z', '#ffd35c'),
    stroke('M-218 -180Q0 -262 218 -180', '#d9381e', 26),
    stroke('M-228 -222Q0 -312 228 -222', '#c9802f', 62),
    at(
      '-85,-115 75,-120 10,5 -8,140',
      (x, y, index) =>
        circle(x, y, 50 - index * 5, '#cf2e22') +
        circle(x - 12, y - 8, 7, '#f06a4a') +
        circle(x + 14, y + 12, 5, '#f06a4a'),
    ),
    at('-70,0 0,-170 72,-30', (x, y, index) => oval(x, y, 26, 12, '#2f8f46', index * 50)),
    stroke('M96 70V170M-52 185v55', '#ffd35c', 22),
  ),
];

export const taco: Motif = () => [
  turned(
    -10,
    path('M-250 170A275 285 0 0 1 300 170Z', '#d99a1e'),
    times(13, (index) =>
      placed(0, 160, -84 + index * 14, 1, circle(0, -272, 42, ['#3fae49', '#7a3b1d', '#e8362b'][index % 3])),
    ),
    path('M-290 175A275 262 0 0 1 260 175Z', '#ffcf48'),
    at('-150,90 -60,0 40,60 130,110 -40,120 70,-20', (x, y) => oval(x, y, 13, 7, '#dc9d26', x)),
  ),
  stroke(`M-320 265${'q40 -44 80 0'.repeat(8)}`, '#fff', 15),
];

export const wine: Motif = () => [
  path('M-140 -310h60v140q75 50 75 140V290q0 20 -20 20H-195q-20 0 -20 -20V-30q0 -90 75 -140Z', '#e8691c'),
  rect(-144, -320, 68, 90, '#3a1d12', { rx: 8 }),
  rect(-215, 30, 210, 190, '#fff6e6'),
  circle(-110, 125, 52, '#3a1d12'),
  circle(-88, 110, 44, '#fff6e6'),
  path('M60 -50H250C290 80 240 150 155 155C70 150 20 80 60 -50Z', '#fff', { opacity: 0.75 }),
  path('M50 35H260C255 105 220 143 155 145C90 143 55 105 50 35Z', '#f7a23b'),
  stroke('M155 155V302M85 304H225', '#3a1d12', 12),
];

export const crab: Motif = () => [
  mirrored(
    [0, 1, 2].map((leg) =>
      stroke(
        `M-130 ${70 + leg * 30}L${-260 + leg * 25} ${60 + leg * 62}L${-305 + leg * 45} ${135 + leg * 62}`,
        '#d9432a',
        24,
      ),
    ),
    stroke('M-130 20L-245 -40L-225 -110', '#d9432a', 34),
    path('M-225 -90C-320 -120 -310 -260 -225 -290L-212 -195L-150 -265C-110 -190 -140 -100 -225 -90Z', '#ff6b4a'),
    stroke('M-55 -20V-85', '#d9432a', 16),
    circle(-55, -100, 30, '#fff'),
    circle(-50, -98, 14, '#14213d'),
  ),
  oval(0, 75, 195, 125, '#ff6b4a'),
  stroke('M-50 70Q0 120 50 70', '#14213d', 12),
];

export const chilli: Motif = () => [
  path(
    'M0 310C-300 300 -330 40 -210 -110Q-190 -20 -140 -10Q-170 -200 -10 -320Q-20 -170 80 -130Q130 -160 130 -230C340 -40 320 300 0 310Z',
    '#ff8a00',
  ),
  path('M70 -90C190 -60 170 130 20 215Q-90 270 -210 225C-60 190 -30 90 -20 -10Q-5 -100 70 -90Z', '#d90f1f'),
  stroke('M105 10Q85 110 10 160', '#ff7b6b', 14),
  path('M-5 -55Q60 -150 145 -30L90 -45L60 -20L35 -55Z', '#1c6b33'),
  stroke('M75 -90Q90 -170 30 -195', '#1c6b33', 24),
];

const scoop = (x: number, y: number, colour: string) =>
  circle(x, y, 112, colour) +
  times(5, (index) => circle(x - 92 + index * 46, y + 70 + (index % 2) * 10, 34, colour)).join('');

export const gelato: Motif = () => [
  turned(
    -9,
    path('M-115 50H115L0 335Z', '#e0a458'),
    stroke('M-90 110L45 215M-40 60L75 150M90 110L-45 215M40 60L-75 150M-30 255L15 290', '#a86a28', 7),
    scoop(0, -20, '#a8e0b0'),
    scoop(0, -175, '#ffa8c5'),
    stroke('M-68 -205Q-55 -248 -15 -258', '#fff', 12),
    circle(20, -305, 32, '#e0234e'),
  ),
  at('-240,-180 230,-60 -200,120 250,200', (x, y, index) => sparkle(x, y, 44 - index * 6, '#fff3c4')),
];

const nigiri = (x: number, y: number, fish: string, lines: string) =>
  placed(
    x,
    y,
    -6,
    1,
    rect(-135, -10, 270, 95, '#fffaf0', { rx: 46 }),
    path('M-160 20C-150 -95 150 -95 160 20Q0 -20 -160 20Z', fish),
    stroke('M-85 -42l30 38M-20 -58l32 48M50 -54l30 50', lines, 8),
  );

export const sushi: Motif = () => [
  circle(0, -110, 205, '#c8281e'),
  rect(-320, 190, 640, 44, '#b9854a', { rx: 8 }),
  rect(-240, 230, 50, 54, '#8c5e2e'),
  rect(190, 230, 50, 54, '#8c5e2e'),
  rect(-300, 120, 600, 72, '#1f3a2c', { rx: 36 }),
  nigiri(-150, 85, '#ff8a5c', '#ffe0cc'),
  nigiri(155, 85, '#f2b632', '#fbe3a0'),
  stroke('M-290 -70L290 -190M-290 -40L295 -135', '#1a1512', 11),
];

export const martini: Motif = () => [
  path('M-195 -190H195L0 30Z', '#cfe3c0', { opacity: 0.85 }),
  stroke('M-250 -250H250L0 35ZM0 35V215M-110 218H110', '#d9c27a', 9),
  stroke('M-50 -70L170 -325', '#d9c27a', 7),
  oval(0, -128, 44, 33, '#6b8e23', -50),
  circle(15, -146, 12, '#c8281e'),
  rect(-230, 228, 460, 44, '#7d2230', { rx: 6 }),
  rect(-270, 276, 520, 50, '#d9c27a', { rx: 6 }),
  stroke('M-190 236v28M190 236v28', '#d9c27a', 6),
  stroke('M-230 284v34M210 284v34M-90 301H70', '#0f2e26', 6),
];

const ear = (turn: number) =>
  placed(
    0,
    120,
    turn,
    1,
    stroke('M0 0V-400', '#8a5a24', 7),
    times(5, (index) => mirrored(oval(-19, -400 + index * 34, 13, 28, '#e7b04f', -32))),
  );

export const loaf: Motif = () => [
  [-34, -17, 0, 17, 34].map(ear),
  path('M-300 170C-300 -130 300 -130 300 170Q300 250 0 250T-300 170Z', '#b5651d'),
  path('M-270 110C-220 -105 220 -105 270 110Q0 40 -270 110Z', '#cf8637'),
  [-150, -50, 50, 150].map((x) => oval(x, 55 + Math.abs(x) / 7, 20, 78, '#fbe7bd', 28)),
];

export const coffee: Motif = () => [
  circle(0, 0, 305, '#fff8ee'),
  circle(0, 0, 250, '#eadcc8'),
  turned(35, rect(170, -32, 160, 64, '#fff', { rx: 32 })),
  circle(0, 0, 215, '#fff'),
  circle(0, 0, 185, '#6b3a1e'),
  circle(0, 0, 168, '#b5733c'),
  times(5, (index) =>
    stroke(
      `M${-112 + index * 19} ${50 - index * 32}Q0 ${190 - index * 58} ${112 - index * 19} ${50 - index * 32}`,
      '#fff4e2',
      20,
    ),
  ),
  circle(0, -108, 24, '#fff4e2'),
  stroke('M0 -100V140', '#fff4e2', 6),
];

export const cheese: Motif = () => [
  path('M-300 -20L130 -230Q280 -160 300 -50Z', '#ffe27a'),
  path('M-300 -20L300 -50V210L-300 240Z', '#ffc933'),
  at('-200,70 -70,160 40,40 200,130 -235,185 225,10', (x, y, index) =>
    circle(x, y, [46, 38, 52, 44, 22, 20][index], '#d9960d'),
  ),
  at('-40,-85 130,-140 170,-85', (x, y, index) => oval(x, y, 44 - index * 9, 16 - index * 2, '#e8b832', -8)),
  stroke('M60 -170L20 -330', '#fff', 7),
  path('M20 -330L-110 -268L36 -262Z', '#e5533d'),
];

export const stein: Motif = () => [
  stroke('M130 -70H215Q260 -70 260 -20V110Q260 160 215 160H130', '#fff', 44),
  rect(-220, -170, 370, 470, '#fff', { rx: 40 }),
  rect(-196, -170, 322, 430, '#f7a81b', { rx: 22 }),
  times(3, (index) => rect(-158 + index * 94, -50, 58, 270, '#ffcb57', { rx: 29 })),
  at('-195,-190 -110,-245 0,-255 105,-205 -40,-170 -130,-160 50,-160', (x, y) => circle(x, y, 72, '#fffaf0')),
  stroke('M-190 -150V-30', '#fffaf0', 52),
];

export const burger: Motif = () => [
  path('M-270 -110C-260 -350 260 -350 270 -110Q270 -80 240 -80H-240Q-270 -80 -270 -110Z', '#f2a03d'),
  at('-140,-190 -50,-240 50,-190 130,-220 -30,-150 180,-150 -200,-135', (x, y) => oval(x, y, 15, 7, '#fff3d6', x)),
  stroke(`M-270 -45${'q22 -34 45 0t45 0'.repeat(6)}`, '#4caf3d', 30),
  rect(-250, -12, 500, 40, '#e5322d', { rx: 20 }),
  rect(-285, 44, 570, 66, '#5a2c14', { rx: 33 }),
  rect(-285, 124, 570, 66, '#5a2c14', { rx: 33 }),
  path('M-255 36H255L170 70L90 150L0 70L-130 115Z', '#ffd21f'),
  path('M-265 204H265Q265 300 170 300H-170Q-265 300 -265 204Z', '#f2a03d'),
];

export const doughnut: Motif = () => [
  circle(0, 0, 195, 'none', { stroke: '#e3a15a', 'stroke-width': 220 }),
  circle(0, 0, 180, 'none', { stroke: '#ff7ac6', 'stroke-width': 150 }),
  around(13, (index) => circle(0, -235, 38 + (index % 3) * 7, '#ff7ac6')),
  around(34, (index) =>
    placed(
      0,
      -135 - ((index * 47) % 110),
      index * 67,
      1,
      rect(-19, -6, 38, 12, ['#fff', '#ffe14d', '#3ad6ff', '#5b2bd9'][index % 4], { rx: 6 }),
    ),
  ),
];

const lemon = (x: number, y: number, turn: number) =>
  placed(
    x,
    y,
    turn,
    1,
    path(
      'M0 -175Q25 -175 30 -148C135 -105 135 105 30 148Q25 178 0 178T-30 148C-135 105 -135 -105 -30 -148Q-25 -175 0 -175Z',
      '#ffe14d',
    ),
    stroke('M-62 -50Q-75 10 -55 60', '#fff7bf', 14),
  );
const leaf = (x: number, y: number, turn: number) =>
  placed(x, y, turn, 1, path('M0 0Q70 -80 190 0Q70 80 0 0Z', '#2e9e57'), stroke('M0 0H150', '#17603a', 6));

export const lemons: Motif = () => [
  stroke('M-310 -270Q0 -170 300 -290M-125 -228V-90M130 -240V-150', '#6b4423', 15),
  leaf(-125, -225, 150),
  leaf(0, -222, -50),
  leaf(130, -235, 20),
  lemon(-140, 70, 10),
  lemon(140, 0, -12),
];

const sardine = (y: number, turn: number) =>
  placed(
    0,
    y,
    turn,
    1,
    path('M-235 0Q-120 -78 160 -12L230 -46L212 0L230 46L160 12Q-120 78 -235 0Z', '#dfeaf0'),
    path('M-235 0Q-120 -78 160 -12Q-60 -12 -235 0Z', '#2f6f9f'),
    circle(-185, 2, 9, '#10222e'),
    stroke('M-145 -22q18 24 0 50', '#10222e', 5),
  );

export const sardines: Motif = () => [
  turned(
    -14,
    rect(-310, -205, 620, 410, '#c9d2d6', { rx: 110 }),
    rect(-286, -181, 572, 362, '#f0b429', { rx: 90 }),
    sardine(-105, 0),
    sardine(0, 180),
    sardine(105, 0),
    circle(310, -190, 48, 'none', { stroke: '#fff', 'stroke-width': 18 }),
  ),
];

const mushroom = (x: number, y: number, turn: number, scale: number, cap: string) =>
  placed(
    x,
    y,
    turn,
    scale,
    path('M-42 -270H42Q40 -120 70 0H-70Q-40 -120 -42 -270Z', '#f6ead2'),
    oval(0, -275, 205, 38, '#d9bf96'),
    path('M-220 -280C-200 -540 200 -540 220 -280Q0 -330 -220 -280Z', cap),
    at('-110,-370 0,-430 95,-360 -15,-350', (dx, dy, index) => oval(dx, dy, 30 - index * 4, 20 - index * 2, '#fff6e3')),
  );

export const mushrooms: Motif = () => [
  mushroom(0, 270, 3, 1.2, '#e5533d'),
  mushroom(-190, 280, -14, 0.55, '#e8a13c'),
  mushroom(195, 285, 16, 0.44, '#b8763e'),
  times(17, (index) =>
    stroke(`M${-300 + index * 38} 305l${((index * 7) % 30) - 15} ${-40 - ((index * 13) % 40)}`, '#7fb069', 10),
  ),
];

export const pancakes: Motif = () => [
  oval(0, 250, 330, 62, '#fff'),
  times(
    6,
    (index) =>
      rect(-245 + (index % 2) * 16, 180 - index * 62, 474, 68, '#c97b2c', { rx: 34 }) +
      rect(-245 + (index % 2) * 16, 198 - index * 62, 474, 34, '#ffe0a3', { rx: 17 }),
  ),
  oval(8, -128, 228, 50, '#dd9440'),
  oval(8, -128, 175, 36, '#7a3410'),
  stroke('M-120 -115V10M-70 -105V-50M110 -112V90M150 -118V-40', '#7a3410', 34),
  placed(8, -165, -8, 1, rect(-55, -35, 110, 62, '#fff07a', { rx: 10 })),
  at('-255,245 -215,268 250,255', (x, y) => circle(x, y, 24, '#3b3b98')),
];

export const melon: Motif = () => [
  turned(
    -20,
    path('M-335 -110A335 335 0 0 0 335 -110Z', '#14733c'),
    path('M-305 -110A305 305 0 0 0 305 -110Z', '#e9fbd0'),
    path('M-280 -110A280 280 0 0 0 280 -110Z', '#ff3f5e'),
    times(7, (index) => placed(0, -110, -66 + index * 22, 1, oval(0, index % 2 ? 140 : 210, 11, 21, '#26130f'))),
  ),
  at('-170,-190 -20,-260 130,-300', (x, y, index) => oval(x, y, 11, 21, '#26130f', index * 40 - 40)),
];

export const popcorn: Motif = () => [
  at(
    '-150,-120 -70,-170 30,-200 120,-150 170,-100 -10,-110 80,-90 -90,-90 -40,-250 90,-260 -220,-260 235,-250',
    (x, y) =>
      around(4, () => circle(0, -26, 32, '#fff6d8'))
        .map((puff) => placed(x, y, x, 1, puff))
        .join('') + circle(x, y, 13, '#f2c14e'),
  ),
  path('M-215 -80H215L150 315H-150Z', '#fff'),
  [-2, 0, 2].map((band) => path(`M${band * 86 - 43} -80h86L${band * 60 + 30} 315h-60Z`, '#e5322d')),
  circle(0, 110, 78, '#f2c14e'),
  path('M-24 70L44 110L-24 150Z', '#1b1b1f'),
];
