import {
  around,
  at,
  circle,
  group,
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

const woofer = (x: number, y: number, r: number) =>
  circle(x, y, r, '#b6ff3b') +
  circle(x, y, r * 0.9, '#0c0c0e') +
  circle(x, y, r * 0.6, 'none', { stroke: '#3a3a42', 'stroke-width': r * 0.12 }) +
  circle(x, y, r * 0.26, '#b6ff3b');

export const speakers: Motif = () => [
  mirrored(
    rect(-320, 10, 315, 305, '#26262c', { rx: 10 }),
    woofer(-162, 162, 128),
    rect(-260, -190, 255, 190, '#26262c', { rx: 10 }),
    woofer(-185, -95, 56),
    woofer(-72, -95, 48),
  ),
  rect(-170, -320, 340, 120, '#26262c', { rx: 10 }),
  path('M-145 -300H145L50 -260L145 -220H-145L-50 -260Z', '#b6ff3b'),
];

const GLASS = ['#fff', '#c9a7ff', '#8f7bd8', '#ffc2ec', '#5d4aa8', '#e6dcff', '#9be7ff'];

export const mirrorball: Motif = () => {
  const point = (row: number, column: number) => {
    const [up, across] = [(row / 12 - 0.5) * Math.PI, (column / 12 - 0.5) * Math.PI];
    return `${(280 * Math.cos(up) * Math.sin(across)).toFixed(1)} ${(280 * Math.sin(up)).toFixed(1)}`;
  };
  const facet = (row: number, column: number) =>
    path(
      `M${point(row, column)}L${point(row, column + 1)}L${point(row + 1, column + 1)}L${point(row + 1, column)}Z`,
      GLASS[(row * row * 3 + column * column + row * column) % 7],
      { stroke: '#22124d', 'stroke-width': 4 },
    );
  return [
    stroke('M0 -280V-700', '#e6dcff', 7),
    times(144, (index) => facet(Math.floor(index / 12), index % 12)),
    at('-150,-150 235,90 -300,200 290,-250', (x, y, index) => sparkle(x, y, 110 - index * 20, '#fff')),
  ];
};

export const cassette: Motif = () => [
  stroke('M-60 160C-120 380 140 360 60 270S-40 330 220 320', '#3b2416', 9),
  turned(
    -8,
    rect(-320, -220, 640, 400, '#1d1d24', { rx: 28 }),
    rect(-284, -186, 568, 268, '#fdf3dc', { rx: 14 }),
    ['#2ec4b6', '#ffbf47', '#f25c54'].map((colour, index) => rect(-284, -70 + index * 44, 568, 44, colour)),
    stroke('M-245 -125q30 -45 45 0t45 -10t50 5t60 -8h190', '#1d1d24', 7),
    rect(-185, -62, 370, 112, '#1d1d24', { rx: 56 }),
    mirrored(
      placed(
        -128,
        -6,
        0,
        1,
        circle(0, 0, 42, '#fff'),
        around(6, () => rect(-6, -32, 12, 20, '#1d1d24')),
      ),
    ),
    path('M-190 180L-155 105H155L190 180Z', '#383844'),
  ),
];

export const keys: Motif = () => [
  times(15, (index) => placed(0, 330, -63 + index * 9, 1, path('M-18 -240L-41 -540H41L18 -240Z', '#f7f0df'))).map(
    (key) => placed(0, -20, 0, 0.72, key),
  ),
  [0, 1, 3, 4, 5, 7, 8, 10, 11, 12].map((index) =>
    placed(0, 218, -58.5 + index * 9, 0.72, path('M-11 -236L-19 -425H19L11 -236Z', '#14110f')),
  ),
  path('M-135 218A135 135 0 0 1 135 218Z', '#b3261e'),
];

export const microphone: Motif = () => [
  stroke('M-95 250C-150 380 120 340 200 270S330 250 320 330', '#1b1b1f', 11),
  turned(
    20,
    path('M-62 -60H62L36 270H-36Z', '#1b1b1f'),
    circle(0, -175, 135, '#e6e6ea'),
    times(5, (index) => {
      const [shift, reach] = [index * 48 - 96, Math.sqrt(135 ** 2 - (index * 48 - 96) ** 2) - 4];
      return stroke(`M${shift} ${-175 - reach}v${2 * reach}M${-reach} ${-175 + shift}h${2 * reach}`, '#8b8b96', 6);
    }),
    rect(-142, -165, 284, 34, '#1b1b1f', { rx: 17 }),
    rect(-14, 30, 28, 70, '#e5322d', { rx: 14 }),
  ),
  stroke('M-150 -230l-90 -50M-165 -140H-280M-140 -55l-90 55M265 -90l60 25M255 -250l60 -45', '#e5322d', 16),
];

export const eye: Motif = () => [
  times(9, (index) => placed(0, 220, -44 + index * 11, 1, stroke('M0 -380V-490', '#111', 15))),
  path('M-340 30Q0 -340 340 30Q0 360 -340 30Z', '#fff', {
    stroke: '#111',
    'stroke-width': 18,
    'stroke-linejoin': 'round',
  }),
  placed(
    0,
    20,
    0,
    1,
    circle(0, 0, 150, '#2547e0'),
    around(24, () => stroke('M0 -85V-135', '#9db4ff', 6)),
    circle(0, 0, 68, '#111'),
    circle(48, -48, 27, '#fff'),
  ),
  path('M150 215q60 80 0 105q-60 -25 0 -105Z', '#6c8cff'),
];

const heart = (x: number, y: number, scale: number, colour: string) =>
  placed(x, y, 0, scale, path('M0 90C-170 -20 -70 -140 0 -55C70 -140 170 -20 0 90Z', colour));

export const snails: Motif = () => [
  mirrored(
    path('M-345 250Q-250 190 -120 195L-110 90Q-105 40 -62 42T-22 100Q-20 255 -110 255Z', '#fff1e0'),
    stroke('M-80 50l-18 -62M-48 50l14 -62', '#fff1e0', 10),
    circle(-205, 115, 108, '#8a1538'),
    stroke('M-205 115q28 -6 22 24q-14 34 -54 8q-34 -44 10 -78q62 -28 92 36', '#ff9db0', 11),
    circle(-52, 88, 7, '#4a0b1e'),
  ),
  heart(0, -150, 1.55, '#e01e4b'),
  heart(-230, -200, 0.4, '#fff1e0'),
  heart(235, -120, 0.3, '#fff1e0'),
];

export const lifeRing: Motif = () => [
  around(4, () => stroke('M-190 -190Q0 -440 190 -190', '#e7c48a', 15)),
  circle(0, 0, 200, 'none', { stroke: '#fffaf0', 'stroke-width': 130 }),
  circle(0, 0, 200, 'none', {
    stroke: '#ff5a2b',
    'stroke-width': 132,
    'stroke-dasharray': '130 184.2',
    'stroke-dashoffset': -92,
  }),
  stroke('M-85 20C-20 20 60 -70 10 -70S-30 60 20 60S40 -10 88 -10', '#e7c48a', 17),
];

export const bulb: Motif = () => [
  times(9, (index) => placed(0, -50, -112 + index * 28, 1, stroke('M0 -240V-300', '#ffe066', 16))),
  path('M-80 170C-80 90 -190 60 -190 -55A190 190 0 0 1 190 -55C190 60 80 90 80 170Z', '#ffe066'),
  stroke('M-30 170V30C-110 -20 -60 -90 -30 -30C-30 -110 30 -110 30 -30C60 -90 110 -20 30 30V170', '#d9730d', 10),
  stroke('M-68 198H68M-62 238H62M-32 278H32', '#c7ccd6', 28),
];

export const lighthouse: Motif = () => [
  mirrored(path('M0 -195L-700 -330V-50Z', '#ffd166', { opacity: 0.55 })),
  path('M-58 -140H58L105 270H-105Z', '#fff8ec'),
  path('M-66 -70H66L76 15H-76ZM-85 100H85L95 185H-95Z', '#d7263d'),
  rect(-46, -235, 92, 85, '#ffe9a8'),
  path('M-72 -232L0 -310L72 -232ZM-88 -160H88v24H-88Z', '#d7263d'),
  path('M-260 320L-170 255L-60 270L40 240L170 262L270 320Z', '#0a1226'),
];

export const sailboat: Motif = () => [
  circle(170, -150, 120, '#fff1c9'),
  path('M-10 -320Q-60 -40 -250 140H-10Z', '#fffaf0'),
  path('M20 -260Q200 -80 215 140H20Z', '#c8402b'),
  path('M-270 170H280L190 255H-200Z', '#23314f'),
  [262, 312].map((y, index) => stroke(`M${-320 + index * 40} ${y}${'q40 -36 80 0'.repeat(8 - index)}`, '#2f7f93', 20)),
];

export const owl: Motif = () => [
  path('M-200 -300L-90 -235Q0 -260 90 -235L200 -300C290 60 200 270 0 270S-290 60 -200 -300Z', '#8a5a3c'),
  oval(0, 130, 135, 130, '#e9cfa3'),
  at('-60,90 0,90 60,90 -30,140 30,140 0,190', (x, y) => stroke(`M${x - 18} ${y}q18 26 36 0`, '#8a5a3c', 7)),
  mirrored(
    circle(-96, -105, 102, '#fbf0d9'),
    circle(-96, -105, 68, '#f2b134'),
    circle(-96, -105, 38, '#1a1420'),
    circle(-82, -120, 11, '#fff'),
  ),
  path('M-28 -45H28L0 25Z', '#e07a1f'),
  stroke('M-320 290Q0 255 320 280', '#4a3020', 28),
];

export const kite: Motif = () => [
  stroke('M-20 120C-60 260 -180 150 -220 240S-300 300 -330 320', '#fff', 7),
  at('-90,200 -200,212 -262,288', (x, y, index) =>
    placed(x, y, index * 40, 1, path('M-30 -20L30 20V-20L-30 20Z', index % 2 ? '#ffd23f' : '#ee4266')),
  ),
  placed(
    90,
    -130,
    24,
    1,
    path('M0 -190L-170 0H0Z', '#ee4266'),
    path('M0 -190L170 0H0Z', '#ffd23f'),
    path('M0 275L-170 0H0Z', '#fff'),
    path('M0 275L170 0H0Z', '#3d348b'),
  ),
];

export const bigWheel: Motif = () => [
  placed(
    0,
    -40,
    0,
    1,
    circle(0, 0, 250, 'none', { stroke: '#ffe3ec', 'stroke-width': 9 }),
    circle(0, 0, 150, 'none', { stroke: '#ffe3ec', 'stroke-width': 5 }),
    around(12, () => stroke('M0 0V-250', '#ffe3ec', 5)),
  ),
  times(12, (index) =>
    placed(
      250 * Math.sin((index * Math.PI) / 6),
      -40 - 250 * Math.cos((index * Math.PI) / 6),
      0,
      1,
      path('M-34 4H34V22A34 34 0 0 1 -34 22Z', index % 2 ? '#ffd166' : '#ff8fab'),
    ),
  ),
  stroke('M-140 320L0 -40L140 320M-220 322H220', '#ff8fab', 16),
  circle(0, -40, 30, '#ffd166'),
];

const envelope = (reach: number, colour: string) =>
  path(
    `M0 -320C${reach * 1.35} -320 ${reach * 1.3} 20 ${reach * 0.25} 160H${-reach * 0.25}C${-reach * 1.3} 20 ${-reach * 1.35} -320 0 -320Z`,
    colour,
  );

export const balloon: Motif = () => [
  at('-250,170 240,40', (x, y) =>
    group({ opacity: 0.9 }, rect(x - 100, y, 200, 46, '#fff', { rx: 23 }), circle(x - 10, y, 44, '#fff')),
  ),
  ['#e4572e', '#fff3dc', '#17686e', '#fff3dc'].map((colour, index) => envelope(240 - index * 66, colour)),
  stroke('M-55 160L-38 250M55 160L38 250', '#4a3020', 6),
  rect(-50, 245, 100, 72, '#8a5a3c', { rx: 12 }),
];

export const daisy: Motif = () => [
  around(9, () => oval(0, -215, 62, 130, '#e6ecda', 20)),
  around(9, () => oval(0, -205, 66, 135, '#fff')),
  circle(0, 0, 112, '#ffc933'),
  at('-38,-14 38,-14', (x, y) => circle(x, y, 13, '#5a3410')),
  stroke('M-50 26Q0 74 50 26', '#5a3410', 11),
];

export const tent: Motif = () => [
  stroke('M-30 -270L0 -220L30 -270', '#8a5a3c', 16),
  path('M0 -230L-310 230H310Z', '#f25f3a'),
  mirrored(path('M0 -230L-205 230H-110Z', '#fff3dc')),
  path('M0 -150L-95 230H95Z', '#3a1238'),
  path('M0 -150L-95 230H-128Q-50 60 0 -150Z', '#ffb347'),
  stroke('M-310 230L-370 270M310 230L370 270', '#ffd9a0', 7),
  placed(
    0,
    300,
    0,
    1,
    stroke('M-70 18L70 -6M-70 -6L70 18', '#8a5a3c', 18),
    path('M0 -95Q70 -30 40 5H-40Q-75 -35 -25 -50Q-20 -75 0 -95Z', '#ffb347'),
    path('M5 -48Q35 -15 18 5H-18Q-30 -20 5 -48Z', '#fff3dc'),
  ),
];
