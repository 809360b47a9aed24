/*
 * Checks the way from places to pins: the region computed from them, its projection onto a screen,
 * and what the two kinds of map render. The expected regions come from calculateRegion itself once
 * the first test has pinned its numbers down.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { AppStore } from '#/core/store/AppStore';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { DrawnMap } from '#/ui/map/DrawnMap';
import { MapProjection } from '#/ui/map/MapProjection';
import { Nork__UI_Map } from '#/ui/map/Nork__UI_Map';

// MapView picks its map when its module loads, so the key has to be there by then; Jest lifts this
// call above the imports. The drawn map is imported directly and doesn't depend on it.
jest.mock('#/platform/buildSettings', () => ({ buildSettings: { GOOGLE_API_KEY: 'key' } }));

const { calculateRegion } = Nork__UI_Map;
const at = (latitude: number, longitude: number) => ({ coordinate: { latitude, longitude } });

test('the region shows all places with a margin, and at least the radius around them', () => {
  const degrees = (metres: number) => metres / 111_320;
  const equator = calculateRegion([at(0, 7)], { latitude: 0 }, 100);
  expect(equator).toMatchObject({ latitude: 0, longitude: 7 });
  expect(equator.latitudeDelta).toBeCloseTo(degrees(220), 9);
  expect(equator.longitudeDelta).toBeCloseTo(degrees(220), 9);
  // At latitude 60 a degree of longitude is half as long, so the same 1100 metres take twice as
  // many degrees.
  const north = calculateRegion([at(60, 7)], { latitude: 60 }, 500);
  expect(north.latitudeDelta).toBeCloseTo(degrees(1100), 9);
  expect(north.longitudeDelta).toBeCloseTo(degrees(2200), 9);
  // Here the spread decides, not the radius: a fifth of it is added on both sides, so 2 degrees
  // become 2.8 and 10 become 14.
  const far = calculateRegion([at(10, 20), at(12, 30)], { latitude: 11 }, 100);
  expect(far.latitude).toBe(11);
  expect(far.longitude).toBe(25);
  expect(far.latitudeDelta).toBeCloseTo(2.8, 9);
  expect(far.longitudeDelta).toBeCloseTo(14, 9);
});

test('the drawn map puts places and lengths where they belong', () => {
  const size = { width: 257, height: 200 };
  const region = calculateRegion([at(60, 10)], { latitude: 60 }, 100);
  // The region is 220 metres high and wide, which Mercator doubles to 440 at this latitude. The
  // height is the tighter side, so the scale is 440 / 200 = 2.2, and 110 metres take 110 / 0.5 /
  // 2.2 = 100 points.
  const camera = MapProjection.fit(region, size);
  const project = (latitude: number, longitude: number) =>
    MapProjection.project({ latitude, longitude }, camera, size);
  expect(project(60, 10)).toEqual({ left: 128.5, top: 100 });
  // The whole region just fits, and 110 m reach from its middle to its edge.
  expect(project(60 + region.latitudeDelta / 2, 10).top).toBeCloseTo(0, 1);
  expect(project(60, 10 + region.longitudeDelta / 2).left).toBeCloseTo(228.5, 0);
  expect(MapProjection.lengthAt(region, 110, camera)).toBeCloseTo(100, 0);
});

const site = { ...at(43, -70), title: 'Harbour Street', color: 'indigo' };
const punch = at(43.001, -70);
const circle = { center: site.coordinate, radius: 50 };
const draw = (element: ReactElement) =>
  render(<AppStore.Provider store={AppStoreSetup.store}>{element}</AppStore.Provider>);

test("the phone's map gets the fitted region, the pins and the circle's own radius", () => {
  const tree = draw(<Nork__UI_Map markers={[punch, site]} circle={circle} />).toJSON();
  const map = (tree as ReactTestRendererJSON).children?.[0] as ReactTestRendererJSON;
  // The latitude is the mean of the two pins, with which the component starts. The circle's 50
  // metres are below the least radius, so the region is computed with 100 while the circle keeps
  // its 50.
  const region = calculateRegion([punch, site], { latitude: 43.0005 }, 100);
  expect(map.props).toMatchObject({ provider: 'google', region, scrollEnabled: false });
  expect(map.children).toMatchObject([
    { type: 'GoogleMap.Marker', props: { coordinate: punch.coordinate } },
    { type: 'GoogleMap.Marker', props: { title: 'Harbour Street', pinColor: 'indigo' } },
    { type: 'GoogleMap.Circle', props: { center: circle.center, radius: 50, strokeWidth: 0.5 } },
  ]);
});

test('a pin of the drawn map shows its title when it is pressed', () => {
  jest.useFakeTimers();
  const region = calculateRegion([site], { latitude: 43 }, 100);
  draw(
    <DrawnMap region={region}>
      <DrawnMap.Marker {...site} description="Open from 5 PM" />
    </DrawnMap>,
  );
  // No layout happens by itself in a test, and the map draws nothing until it knows its size.
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 300, height: 200 } } });
  expect(screen.queryByText('Harbour Street')).toBeNull();
  fireEvent.press(screen.getByLabelText('Harbour Street'));
  act(() => jest.runAllTimers());
  screen.getByText('Harbour Street');
  screen.getByText('Open from 5 PM');
  jest.useRealTimers();
});
