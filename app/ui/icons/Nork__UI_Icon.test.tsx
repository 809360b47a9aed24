/*
 * Checks three things about icons: that they resolve palette names and follow the colour scheme,
 * that the given colour reaches the drawn output, and that no two icons or pictures share the same
 * shapes. The icons are rendered inside KitProviders, and the scheme is changed by dispatching to
 * the application's store. That store is shared by the tests, so a test that expects a certain
 * colour sets the scheme first.
 */
import { act, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { processColor } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { KitProviders } from '#/testing/KitProviders';
import { plainDrawings, themedDrawings } from '#/ui/icons/drawings';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Illustrations } from '#/ui/illustrations/Illustrations';

const { store } = AppStoreSetup;
const draw = (element: ReactElement) => render(element, { wrapper: KitProviders });
/**
 * act lets React finish the renders that the dispatch causes, so an expectation on the next line
 * sees the new colours.
 */
const setScheme = (scheme: 'light' | 'dark') =>
  act(() => store.dispatch(AppAction.Session.SetColorScheme(scheme)));

test('an icon takes its colours by name from the palette of the current scheme', () => {
  setScheme('light');
  // Stands in for a drawing: it paints nothing and records the props that Make's component hands
  // it.
  const seen = jest.fn(() => null);
  const Icon = Nork__UI_Icon.Make(seen);
  draw(<Icon fill="indigo" stroke="none" width={13.45} height={12} />);
  const size = { width: 13.45, height: 12 };
  expect(seen).toHaveBeenLastCalledWith({ fill: '#5856D6', stroke: 'none', ...size }, undefined);
  setScheme('dark');
  // Nothing is drawn anew in between, so this call shows that an icon already on the screen
  // follows the scheme.
  expect(seen).toHaveBeenLastCalledWith({ fill: '#5E5CE6', stroke: 'none', ...size }, undefined);
});

test.each([
  ['a glyph in its fill', <Nork__UI_Icon.Trash key="" fill="red" stroke="none" width={24} height={24} />],
  [
    'a glyph in its stroke',
    <Nork__UI_Icon.PlusIcon key="" fill="none" stroke="red" width={24} height={24} />,
  ],
  ['lines of our own', <Nork__UI_Icon.Checkmark key="" fill="red" stroke="none" width={6} height={6} />],
  [
    'an arrow without a fill',
    <Nork__UI_Icon.RightArrowIcon key="" fill="" stroke="#FF3B30" width={13} height={10} />,
  ],
])('%s shows the colour', (_, icon) => {
  setScheme('light');
  // The drawn tree holds colours as numbers, hence processColor. '#FF3B30' is what "red" means in
  // the light palette; the arrow is given the value itself and an empty fill, so it must take its
  // stroke.
  expect(JSON.stringify(draw(icon).toJSON())).toContain(String(processColor('#FF3B30')));
});

test('every icon and every picture has a drawing of its own', () => {
  // Merged by name: where two groups share a name, the later one replaces the earlier and is the
  // one compared.
  const drawings = {
    ...themedDrawings,
    ...plainDrawings,
    ...Nork__UI_Icon.Industries,
    ...Nork__UI_Icon.Particle,
  };
  const pictures = [
    ...Object.entries(drawings).map(
      ([name, Drawing]) => [name, <Drawing key="" fill="red" width={24} height={24} />] as const,
    ),
    ...Object.entries(Illustrations).map(
      ([name, Picture]) => [name, <Picture key="" width={24} height={24} />] as const,
    ),
  ];
  const names = new Map<string, string>();
  const twins = pictures.flatMap(([name, picture]) => {
    // Reduces a drawing to its path data and the cx and rx of its round shapes, leaving colours
    // and sizes out. A drawing with none of these gives an empty string, so two such drawings
    // would count as twins.
    const shapes =
      JSON.stringify(draw(picture).toJSON())
        .match(/"d":"[^"]+"|"(cx|rx)":[^,]+/g)
        ?.join() ?? '';
    const twin = names.get(shapes);
    // Keeps the latest name for a shape. Three equal drawings A, B and C are thus reported as "B =
    // A" and "C = B".
    names.set(shapes, name);
    return twin ? [`${name} = ${twin}`] : [];
  });
  expect(twins).toEqual([]);
});
