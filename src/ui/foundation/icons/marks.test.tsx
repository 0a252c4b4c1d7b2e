import { render, screen } from '@testing-library/react-native';
import { ParenthesisLeft, VexoLogo, VexoWordMarkLogoWithParenthesis } from './marks';

const box = (label: string) => {
  const { bbWidth, bbHeight } = screen.getByLabelText(label).props;
  return [Number(bbWidth), Number(bbHeight)];
};

test.each([
  [{}, [25, 16]],
  [{ size: '40' }, [40, 25.6]],
  [{ size: 'large' }, [25, 16]],
  [{ style: { height: 10 } }, [25, 10]],
])('the mark with %j is %j', (props, size) => {
  render(<VexoLogo {...props} />);
  expect(box('Vexo Logo')).toEqual(size);
});

test('the other marks keep their boxes', () => {
  render(
    <>
      <VexoWordMarkLogoWithParenthesis />
      <ParenthesisLeft height={45} />
    </>,
  );
  expect(box('Vexo Wordmark Logo With Parenthesis')[1]).toBeCloseTo(28.31);
  expect(box('Parenthesis Left')).toEqual([25, 45]);
});
