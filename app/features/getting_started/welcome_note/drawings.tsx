/*
 * Holds the vector drawings of the welcome note, each built with picture from a box size and a
 * function that returns the shapes. Coordinates are in units of that box, not in screen points, so
 * a drawing can be shown at other sizes. Later shapes are painted over earlier ones, which makes
 * their order part of the picture. The header background and the confetti strip share one helper
 * that scatters small coloured pieces.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Avatar, Bar, Card, Done, Ground, Place } from '#/ui/illustrations/parts';
import { Barista, Nurse } from '#/ui/illustrations/people';
import { inks, picture } from '#/ui/illustrations/picture';

/**
 * Scraps takes these by index, so reordering them recolours both drawings that use it.
 */
const colors = [inks.yellow, inks.coral, inks.mint, inks.sky, inks.pink, inks.lilac];

/**
 * Even indexes give rounded bars and odd ones circles, each turned 47 further than the last. The
 * colours repeat after six: index 6 is a bar in yellow again, turned 282. As six is even, bars
 * take only yellow, mint and pink, and circles the other three. The key is the position, so two
 * pieces must not share a point.
 */
function Scraps({ at }: { at: [x: number, y: number][] }) {
  return at.map(([x, y], index) => (
    <Place key={`${x} ${y}`} x={x} y={y} turn={index * 47}>
      {index % 2 ? (
        <Circle r={4} fill={colors[index % colors.length]} />
      ) : (
        <Rect x={-6} y={-3} width={12} height={6} rx={2} fill={colors[index % colors.length]} />
      )}
    </Place>
  ));
}

/**
 * The lilac shape comes first and shows only where it reaches below the indigo one: at the left
 * edge it ends at 212 and indigo at 190. The slice fit fills the whole area and holds the bottom
 * edge, so this wave stays visible when the header's proportions differ and the top is cropped
 * instead.
 */
export const WelcomeBgTop = picture(
  [375, 220],
  () => (
    <>
      <Path d="M0 0H375V196C280 232 110 178 0 212Z" fill={inks.lilac} />
      <Path d="M0 0H375V182C270 222 120 204 0 190Z" fill={inks.indigo} />
      <Circle cx={345} cy={10} r={80} fill={inks.deep} opacity={0.4} />
      <Circle cx={10} cy={130} r={52} fill={inks.deep} opacity={0.4} />
      <Scraps
        at={[
          [44, 26],
          [110, 16],
          [196, 24],
          [280, 18],
          [340, 34],
          [330, 172],
          [52, 174],
        ]}
      />
    </>
  ),
  { fit: 'xMidYMax slice' },
);

/** A list of made-up employees. */
export const WelcomeNoteSampleData = picture([150, 130], () => (
  <>
    <Card x={2} y={12} width={134} height={116}>
      {(['a', 'b', 'd'] as const).map((who, row) => (
        <Place key={who} x={0} y={24 + row * 34}>
          <Avatar x={24} y={0} r={13} who={who} />
          <Bar x={46} y={-8} width={64 - row * 10} color={inks.indigo} />
          <Bar x={46} y={3} width={36 + row * 12} height={5} color={inks.line} />
        </Place>
      ))}
    </Card>
    <Done x={133} y={16} r={15} />
  </>
));

/**
 * The two arms mirror each other around x = 120: the left one starts at 86 and the right one at
 * 154. The figures are painted after the arms and so cover them where they overlap.
 */
export const WelcomeNoteHifive = picture([240, 140], () => (
  <>
    <Ground x={120} y={80} width={232} height={116} />
    <G fill="none" strokeLinecap="round" strokeLinejoin="round">
      <Path d="M86 118L108 100L114 70" stroke="#1E8FA0" strokeWidth={15} />
      <Path d="M154 118L132 100L126 70" stroke="#FFDD93" strokeWidth={15} />
      <Path d="M114 62L115 44M113 60L104 52" stroke="#F9CDAE" strokeWidth={10} />
      <Path d="M126 62L125 44M127 60L136 52" stroke="#8A5639" strokeWidth={10} />
      <Path d="M120 28V14M104 32L96 21M136 32L144 21" stroke={inks.yellow} strokeWidth={4} />
    </G>
    <Place x={0} y={26} size={0.6}>
      <Nurse />
    </Place>
    <Place x={120} y={26} size={0.6}>
      <Barista />
    </Place>
    <Bar x={4} y={132} width={232} height={5} color={inks.outline} />
  </>
));

/**
 * The points alternate between high and low across the full width of 375, so the strip looks
 * scattered without random values and is the same on each render.
 */
export const WelcomeNoteConfetti = picture([375, 48], () => (
  <Scraps
    at={[
      [20, 30],
      [54, 12],
      [88, 34],
      [124, 16],
      [160, 36],
      [192, 12],
      [226, 32],
      [260, 14],
      [294, 36],
      [326, 14],
      [356, 30],
    ]}
  />
));
