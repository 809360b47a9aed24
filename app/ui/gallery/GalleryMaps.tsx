/*
 * Shows the map with one marker, with two close markers and a circle, and with two markers far
 * apart. The blocks share one site, which serves as a marker and as the centre of the circle.
 */
import { View } from 'react-native';
import { Block } from '#/ui/gallery/Blocks';
import type { Coordinate } from '#/ui/map/MapTypes';
import { Nork__UI_Map } from '#/ui/map/Nork__UI_Map';
import { Theme } from '#/ui/theme/Theme';

const at = (latitude: number, longitude: number): Coordinate => ({ latitude, longitude });
/**
 * The punch in the second block lies 0.0007 degrees from this point in both latitude and
 * longitude.
 */
const site = at(43.6591, -70.2568);
const alone = [{ coordinate: site, title: 'Harbour Street' }];
const circle = { center: site, radius: 100 };

export function GalleryMaps() {
  const { indigo } = Theme.useColors();
  return (
    <View>
      <Block title="A place" wide>
        <Nork__UI_Map markers={alone} />
      </Block>
      <Block title="A punch beside its job site" wide>
        <Nork__UI_Map
          markers={[
            { coordinate: at(43.6598, -70.2575), title: 'Ben Okafor' },
            { coordinate: site, title: 'Harbour Street', color: indigo },
          ]}
          circle={circle}
        />
      </Block>
      <Block title="Two towns" wide>
        <Nork__UI_Map markers={[{ coordinate: site }, { coordinate: at(42.3601, -71.0589) }]} />
      </Block>
    </View>
  );
}
