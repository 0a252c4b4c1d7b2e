import { splitAtLinks } from './splitAtLinks';

test.each([
  ['see https://a.example/?x=1&y=2. Thanks', ['see ', '<https://a.example/?x=1&y=2.>', ' Thanks']],
  ['HTTPS://A.EXAMPLE and javascript:alert(1)', ['HTTPS://A.EXAMPLE and javascript:alert(1)']],
  ['http://a.example/é%20"100%', ['<http://a.example/%C3%A9%20%22100%25>']],
  ['http://a.example/🎉\uD800', ['<http://a.example/%F0%9F%8E%89%EF%BF%BD>']],
])('%s', (text, pieces) => {
  expect(splitAtLinks(text).map((piece) => (piece.isLink ? `<${piece.text}>` : piece.text))).toEqual(pieces);
});
