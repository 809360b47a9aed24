/*
 * Draws a map out of plain views and an SVG, with pins, circles and the user's place on top. A
 * region and the measured size give a camera, and gestures or the zoom buttons lay a moved camera
 * over it until another region is shown. Camera and size go down through a context, from which
 * whatever lies on the map works out its own screen position. Before the first layout there is no
 * size, so the children aren't rendered either.
 */
import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Svg, { Path, Circle as SvgCircle } from 'react-native-svg';
import { position } from '#/platform/position';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { DrawnStreets } from '#/ui/map/DrawnStreets';
import { type MapCamera, MapProjection, type MapSize } from '#/ui/map/MapProjection';
import type {
  Coordinate,
  MapCircleProps,
  MapMarkerProps,
  MapViewModule,
  MapViewProps,
  Region,
} from '#/ui/map/MapTypes';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

const { Caption1, Footnote, Title3 } = Nork__UI_Text;

type Canvas = { camera: MapCamera; size: MapSize };

const CanvasContext = createContext<Canvas | undefined>(undefined);

function useCanvas(): Canvas {
  const canvas = useContext(CanvasContext);
  if (!canvas) throw new Error('Pins and circles belong into a map');
  return canvas;
}

const wholeWorld: Region = { latitude: 20, longitude: 0, latitudeDelta: 120, longitudeDelta: 360 };

/**
 * A map that needs neither a key nor a connection: streets are only suggested, but pins and circles lie where they
 * belong.
 */
function TownMap({
  region,
  initialRegion = wholeWorld,
  scrollEnabled = true,
  zoomEnabled = true,
  zoomControlEnabled = zoomEnabled,
  showsUserLocation = false,
  style,
  children,
  ref,
}: MapViewProps) {
  const [size, setSize] = useState<MapSize>();
  const [shown, setShown] = useState(region ?? initialRegion);
  // What fingers and buttons made of the region.
  const [moved, setMoved] = useState<MapCamera>();
  // A moved camera wins over the region, so it has to be cleared here, or the new region would
  // stay hidden behind it.
  const show = useCallback((next: Region) => {
    setShown(next);
    setMoved(undefined);
  }, []);
  useImperativeHandle(ref, () => ({ animateToRegion: show }), [show]);

  // Compared during render and by identity, so a new region is taken over before anything is drawn
  // with the old one. An equal region in a new object also drops what gestures did; one that
  // becomes undefined leaves the map where it is.
  const [lastRegion, setLastRegion] = useState(region);
  if (region !== lastRegion) {
    setLastRegion(region);
    if (region) show(region);
  }

  const camera = size && (moved ?? MapProjection.fit(shown, size));
  // The camera at the start of a gesture. Gestures report their change since the start, so each
  // update counts from here: a pinch from scale 8 that reports 2 and then 4 gives 4 and then 2,
  // where counting from the latest camera would end at 1.
  const start = useRef(camera);
  const keepStart = () => {
    start.current = camera;
  };
  // Merges only the fields that a gesture changes: a pan sets x and y, a pinch sets scale, so the
  // two can run at once without undoing each other.
  const move = (change: (from: MapCamera) => Partial<MapCamera>) => {
    const from = start.current;
    if (from) setMoved((before) => ({ ...(before ?? from), ...change(from) }));
  };
  // The callbacks touch a ref and React state, so they must run on the JS thread. At scale 2, a
  // drag of 30 points to the right takes x down by 60, and the ground follows the finger. The sign
  // of y is the other way round: y grows to the north, translationY downwards.
  const pan = Gesture.Pan()
    .runOnJS(true)
    .enabled(scrollEnabled)
    .onStart(keepStart)
    .onUpdate(({ translationX, translationY }) =>
      move(({ x, y, scale }) => ({ x: x - translationX * scale, y: y + translationY * scale })),
    );
  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .enabled(zoomEnabled)
    .onStart(keepStart)
    .onUpdate(({ scale }) => move((from) => MapProjection.zoom(from, scale)));
  // A press has no start of its own, so the present camera is kept first; otherwise the factor
  // would apply to the start of an earlier gesture.
  const zoom = (factor: number) => {
    keepStart();
    move((from) => MapProjection.zoom(from, factor));
  };

  const canvas = useMemo(() => camera && size && { camera, size }, [camera, size]);
  return (
    <View style={[style, styles.map]} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      {canvas && (
        <CanvasContext value={canvas}>
          <GestureDetector
            gesture={Gesture.Simultaneous(pan, pinch)}
            touchAction={scrollEnabled ? 'none' : 'pan-y'}
          >
            <View style={StyleSheet.absoluteFill}>
              <DrawnStreets {...canvas} />
              {showsUserLocation && <UserLocation />}
              {children}
            </View>
          </GestureDetector>
          {zoomControlEnabled && (
            <View style={styles.zoom}>
              <ZoomButton text="+" onPress={() => zoom(2)} />
              <ZoomButton text="−" onPress={() => zoom(1 / 2)} />
            </View>
          )}
        </CanvasContext>
      )}
    </View>
  );
}

type ZoomButtonProps = { text: string; onPress: () => void };

function ZoomButton({ text, onPress }: ZoomButtonProps) {
  const { systemBackground, black } = Theme.useColors();
  return (
    <Nork__UI_TouchableContainer
      onPress={onPress}
      style={[styles.zoomButton, { backgroundColor: systemBackground }, NorkStyles.boxBorder(black)]}
    >
      <Title3 color="secondaryLabel">{text}</Title3>
    </Nork__UI_TouchableContainer>
  );
}

const pinSize = { width: 28, height: 38 };

function Marker({ coordinate, title, description, pinColor }: MapMarkerProps) {
  const { camera, size } = useCanvas();
  const { red, black, systemBackground } = Theme.useColors();
  const [isOpen, setOpen] = useState(false);
  const { left, top } = MapProjection.project(coordinate, camera, size);
  const pin = (
    <Svg {...pinSize} viewBox="0 0 28 38">
      <Path
        d="M14 37C12 29 2 23 2 13.5a12 12 0 0 1 24 0C26 23 16 29 14 37Z"
        fill={pinColor ?? red}
        stroke={black}
        strokeOpacity={0.25}
      />
      <SvgCircle cx={14} cy={13.5} r={4.5} fill={black} fillOpacity={0.35} />
    </Svg>
  );
  // The foot of the pin, not its middle, marks the place: projected to 150, 100 the box goes to
  // left 136, top 62. Without a title there is nothing to open, so the pin gets no button around
  // it.
  return (
    <View
      style={[
        styles.pin,
        isOpen && styles.openPin,
        { left: left - pinSize.width / 2, top: top - pinSize.height },
      ]}
    >
      {isOpen && (
        <View style={styles.calloutRoom}>
          <View style={[styles.callout, { backgroundColor: systemBackground }, NorkStyles.boxBorder(black)]}>
            <Footnote numberOfLines={2} style={[NorkStyles.textBold, NorkStyles.textCenter]}>
              {title}
            </Footnote>
            {description ? (
              <Caption1 color="secondaryLabel" style={NorkStyles.textCenter}>
                {description}
              </Caption1>
            ) : null}
          </View>
        </View>
      )}
      {title ? (
        <Nork__UI_TouchableContainer
          borderless
          accessibilityLabel={title}
          accessibilityState={{ expanded: isOpen }}
          onPress={() => setOpen(!isOpen)}
        >
          {pin}
        </Nork__UI_TouchableContainer>
      ) : (
        pin
      )}
    </View>
  );
}

function Circle({ center, radius, strokeWidth = 1, fillColor }: MapCircleProps) {
  const { camera, size } = useCanvas();
  const { black } = Theme.useColors();
  const { left, top } = MapProjection.project(center, camera, size);
  // Follows the scale, so the circle grows with the zoom: 100 metres at latitude 60 and scale 2
  // take 100 / 0.5 / 2 = 100 points, which makes a box 200 wide.
  const length = MapProjection.lengthAt(center, radius, camera);
  return (
    <View
      style={[
        styles.circle,
        {
          left: left - length,
          top: top - length,
          width: 2 * length,
          height: 2 * length,
          borderRadius: length,
          borderWidth: strokeWidth,
          borderColor: black,
          backgroundColor: fillColor,
        },
      ]}
    />
  );
}

function UserLocation() {
  const { camera, size } = useCanvas();
  const { blue, white } = Theme.useColors();
  const [place, setPlace] = useState<Coordinate>();
  // The single request and the watch both feed the dot. A failure of either takes it away until
  // the next place comes in. What watch returns serves as the effect's cleanup.
  useEffect(() => {
    const show = ({ lat, long }: { lat: number; long: number }) =>
      setPlace({ latitude: lat, longitude: long });
    const none = () => setPlace(undefined);
    position.get({ timeout: 10_000, maximumAge: 60_000 }).then(show, none);
    return position.watch(show, none);
  }, []);
  if (!place) return null;
  const { left, top } = MapProjection.project(place, camera, size);
  return (
    <View
      style={[styles.user, { left: left - 9, top: top - 9, backgroundColor: blue, borderColor: white }]}
    />
  );
}

/**
 * Wider than the pin, so the room for the callout starts at (28 - 200) / 2 = -86, and its middle,
 * at 14, is the pin's middle.
 */
const calloutWidth = 200;

const styles = StyleSheet.create({
  map: { overflow: 'hidden' },
  zoom: { position: 'absolute', right: 10, bottom: 10, gap: 1 },
  zoomButton: { width: 36, height: 36, ...NorkStyles.center },
  // Circles lie under the pins, wherever they stand among the children.
  pin: { position: 'absolute', zIndex: 1 },
  openPin: { zIndex: 2 },
  calloutRoom: {
    position: 'absolute',
    bottom: pinSize.height + 4,
    left: (pinSize.width - calloutWidth) / 2,
    width: calloutWidth,
    alignItems: 'center',
  },
  callout: { borderRadius: 8, paddingHorizontal: 10, paddingVertical: 6 },
  circle: { position: 'absolute', pointerEvents: 'none' },
  user: { position: 'absolute', width: 18, height: 18, borderRadius: 9, borderWidth: 3 },
});

export const DrawnMap = Object.assign(TownMap, { Marker, Circle }) satisfies MapViewModule;
