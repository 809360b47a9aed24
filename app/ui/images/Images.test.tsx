/*
 * Checks three results: the numbers the generator draws, the picture an identicon makes from a
 * name, and the moment a remote image takes a new address. The first two compare with fixed
 * values, so a change in the order of the draws fails here. The image tests render once, then
 * rerender the same tree with another address and read which one reached the `Image`.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { Path } from 'react-native-svg';
import { KitProviders } from '#/testing/KitProviders';
import { MersenneTwister } from '#/ui/images/MersenneTwister';
import { Nork__UI_Identicon } from '#/ui/images/Nork__UI_Identicon';
import { Nork__UI_ProgressiveFastImage } from '#/ui/images/Nork__UI_ProgressiveFastImage';

test('the random source is the standard MT19937', () => {
  const draw = MersenneTwister.create(5489);
  // Multiplying by 2 ** 32 undoes the generator's division, which is exact for 32-bit integers in
  // a double, so the outputs can be compared with `toBe`.
  const outputs = Array.from({ length: 10_000 }, () => draw() * 2 ** 32);
  expect(outputs[0]).toBe(3499211612);
  expect(outputs[9_999]).toBe(4123659995);
});

test('a name has the same picture everywhere', () => {
  const { hashCode, generateColors, seedColors } = Nork__UI_Identicon;
  expect([hashCode(''), hashCode('Norvik'), hashCode('Ann Lee')]).toEqual([0, -1955869753, 810020621]);
  expect(generateColors(0)).toEqual(seedColors.map((color) => color.toLowerCase()));

  render(<Nork__UI_Identicon seed="Ann Lee" size={40} borderRadius={20} />);
  const shapes = screen.UNSAFE_getAllByType(Path).map(({ props: { fill, d } }) => [fill, d]);
  expect(shapes).toEqual([
    ['#b269f7', expect.stringMatching(/^M36.7 32.8A15 15 0 0 1 15.6 34.3L/)],
    ['#01758c', expect.stringMatching(/^M20.1 -17.6A19 19 0 0 1 45.8 -9.8L/)],
  ]);
});

describe('a remote image', () => {
  const ours = (name: string, signature: string) =>
    `https://files.norvik.example/${name}?signature=${signature}`;
  const image = (sourceUrl: string) => (
    <Nork__UI_ProgressiveFastImage sourceUrl={sourceUrl} width={40} height={40} />
  );
  const shownUrl = () => screen.UNSAFE_queryByType(Image)?.props.source;
  const draw = (sourceUrl: string) => render(image(sourceUrl), { wrapper: KitProviders });

  test('is not loaded again for a new signature of the same file', () => {
    draw(ours('a.jpg', '1'));
    screen.rerender(image(ours('a.jpg', '2')));
    expect(shownUrl()).toBe(ours('a.jpg', '1'));
    screen.rerender(image(ours('b.jpg', '2')));
    expect(shownUrl()).toBe(ours('b.jpg', '2'));
    // On another host the whole address counts, so `?1` and `?2` are two different images.
    screen.rerender(image('https://elsewhere.example/b.jpg?1'));
    screen.rerender(image('https://elsewhere.example/b.jpg?2'));
    expect(shownUrl()).toBe('https://elsewhere.example/b.jpg?2');
  });

  test('that failed is tried again with a new signature', () => {
    draw(ours('a.jpg', 'expired'));
    // The error is raised by hand, and `act` lets the failed state render before the text is
    // looked up.
    act(() => screen.UNSAFE_getByType(Image).props.onError({ error: 'refused' }));
    expect(screen.getByText('Failed to load photo.')).toBeTruthy();
    screen.rerender(image(ours('a.jpg', 'fresh')));
    expect(shownUrl()).toBe(ours('a.jpg', 'fresh'));
  });
});
