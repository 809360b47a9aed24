/*
 * Draws four portraits and four square scenes, all in fixed colours: no drawing here takes the
 * `fill` it is offered. The portraits show a single figure, and some scenes reuse the same figures
 * at a smaller size with a bar across their lower edge. That bar has to come after the figures to
 * hide where they end: at size 0.62 from y 112 a figure reaches 223.6, and the bar covers 218 to
 * 232. PointingHand and Awning stand below the scenes that use them, which works because function
 * declarations are hoisted.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Avatar, Bar, Card, Done, Ground, Place, Plant } from '#/ui/illustrations/parts';
import { Barista, Builder, Chef, Nurse } from '#/ui/illustrations/people';
import { inks, picture } from '#/ui/illustrations/picture';

/**
 * The frame the figures are drawn for, as width and height. Other scenes count on it when they
 * scale a figure, for instance 180 * 0.74 + 86 = 219.2, just below the top of the counter at 218,
 * so another height here doesn't move them along. `as const` makes it a pair; a plain `number[]`
 * would not fit the parameter of picture().
 */
const portrait = [200, 180] as const;
// They stand on the lower edge of their tile, whatever its proportions.
const standing = { fit: 'xMidYMax meet' } as const;

/**
 * The portraits have no ground, so the tile's own colour shows around the figure. `meet` keeps the
 * whole figure in view, and all spare height goes above it: in a tile of 100 by 200 the scale is
 * the smaller of 100 / 200 and 200 / 180, thus 0.5, and the figure takes up y 110 to 200. In a
 * tile that is too wide, the spare room is shared between left and right.
 */
export const WelcomePerson1 = picture(portrait, () => <Barista />, standing);
export const WelcomePerson2 = picture(portrait, () => <Nurse />, standing);
export const WelcomePerson3 = picture(portrait, () => <Builder />, standing);
export const WelcomePerson4 = picture(portrait, () => <Chef />, standing);

/** A shift drops into the week's schedule. */
export const ScheduleFaster = picture([240, 240], () => (
  <>
    <Ground x={120} y={124} width={228} height={216} />
    <Card x={22} y={48} width={196} height={146} r={16}>
      <Path d="M0 16A16 16 0 0 1 16 0H180a16 16 0 0 1 16 16V34H0Z" fill={inks.indigo} />
      {[54, 80, 106, 132, 158].map((x, day) => (
        <Bar key={x} x={x} y={14} width={16} height={7} color={day === 2 ? inks.yellow : inks.lilac} />
      ))}
      <Path d="M14 70H182M14 106H182" stroke={inks.mist} strokeWidth={2} />
      <Avatar x={26} y={52} r={11} who="a" />
      <Avatar x={26} y={88} r={11} who="b" />
      <Avatar x={26} y={124} r={11} who="c" />
      <Bar x={52} y={44} width={46} height={16} color={inks.mint} />
      <Bar x={130} y={44} width={48} height={16} color={inks.lilac} />
      <Bar x={52} y={116} width={40} height={16} color={inks.coral} />
      <Rect
        x={100}
        y={80}
        width={78}
        height={16}
        rx={8}
        fill="none"
        stroke={inks.lilac}
        strokeWidth={2}
        strokeDasharray="4 4"
      />
    </Card>
    <Place x={108} y={146} turn={-9}>
      <Bar x={3} y={5} width={84} height={22} color="rgba(46, 44, 94, 0.2)" />
      <Bar x={0} y={0} width={84} height={22} color={inks.indigo} />
      <Circle cx={12} cy={11} r={5} fill={inks.yellow} />
      <Bar x={24} y={8} width={36} color={inks.paper} />
    </Place>
    <PointingHand x={160} y={150} />
    <Place x={196} y={48}>
      <Circle r={25} fill={inks.yellow} />
      <Path d="M4-15L-9 3H-1L-4 15L9-4H1Z" fill={inks.night} />
    </Place>
  </>
));

/**
 * Sets a hand with a raised finger into the picture. `x` and `y` are not the fingertip but the
 * origin of the hand's own coordinates, where the tip is at (12, 0): called with (160, 150), it
 * points at about (172, 150) before the turn. The thumb reaches to the left of the origin, to
 * about -7.
 */
function PointingHand({ x, y }: { x: number; y: number }) {
  // The sleeve comes first, because the hand reaches down to y 62 and has to cover the sleeve's
  // upper edge at 58; the other way round, the sleeve would cut off the wrist. The knuckle lines
  // lie on the hand and so come last.
  return (
    <Place x={x} y={y} turn={-14}>
      <Path d="M2 58h36v34H2Z" fill={inks.coral} />
      <Path
        d="M6 6a6 6 0 0 1 12 0v20c3-3 8-2 10 1c3-2 7-1 9 2c4-1 7 2 7 6v11c0 10-6 16-15 16H18C10 62 6 57 2 51l-9-14c-3-5 3-10 8-6l5 4Z"
        fill="#E5A982"
      />
      <Path d="M28 28v8M37 30v7" stroke="#CD8A62" strokeWidth={2.4} strokeLinecap="round" />
    </Place>
  );
}

/** A hand holds the phone on which the working time runs. */
export const TrackWorkHoursEasier = picture([240, 240], () => (
  <>
    <Ground x={120} y={120} width={228} height={216} />
    <Path
      d="M78 240V224C60 214 54 198 60 184C64 172 72 160 84 150L160 116C180 146 180 186 160 214V240Z"
      fill="#8A5639"
    />
    <Rect x={72} y={16} width={96} height={196} rx={20} fill={inks.deep} />
    <Rect x={79} y={23} width={82} height={182} rx={14} fill={inks.paper} />
    <Bar x={106} y={29} width={28} height={5} color={inks.deep} />
    <Circle cx={120} cy={86} r={30} fill="none" stroke={inks.mist} strokeWidth={9} />
    <Path
      d="M120 56A30 30 0 1 1 92.8 98.7"
      fill="none"
      stroke={inks.indigo}
      strokeWidth={9}
      strokeLinecap="round"
    />
    <Path
      d="M120 70v16l11 7"
      fill="none"
      stroke={inks.night}
      strokeWidth={4.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Bar x={98} y={130} width={44} color={inks.line} />
    <Bar x={106} y={141} width={28} color={inks.mist} />
    <Bar x={89} y={160} width={62} height={28} color={inks.mint} />
    <Path
      d="M112 174l6 6l11-12"
      fill="none"
      stroke={inks.paper}
      strokeWidth={4.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path d="M68 194L87 160" stroke="#8A5639" strokeWidth={18} strokeLinecap="round" />
    <G>
      <Bar x={156} y={124} width={20} height={15} color="#8A5639" />
      <Bar x={154} y={142} width={23} height={15} color="#8A5639" />
      <Bar x={155} y={160} width={21} height={15} color="#8A5639" />
    </G>
    <Path d="M70 224h98l4 16H66Z" fill={inks.yellow} />
    <Card x={14} y={66} width={52} height={52} r={16}>
      <Path d="M26 42C18 33 13 27 13 21a13 13 0 0 1 26 0c0 6-5 12-13 21Z" fill={inks.coral} />
      <Circle cx={26} cy={21} r={5} fill={inks.paper} />
    </Card>
    <Card x={172} y={50} width={56} height={60} r={12}>
      <Bar x={10} y={12} width={36} color={inks.line} />
      <Bar x={10} y={23} width={24} color={inks.mist} />
      <Circle cx={19} cy={44} r={8} fill={inks.yellow} />
      <Circle cx={29} cy={44} r={8} fill="#F0AE26" />
      <Circle cx={39} cy={44} r={8} fill={inks.yellow} />
    </Card>
  </>
));

/** Two colleagues talk over the counter. */
export const SimpleCommunication = picture([240, 240], () => (
  <>
    <Ground x={120} y={128} width={232} height={208} />
    <Place x={-10} y={86} size={0.74}>
      <Nurse />
    </Place>
    <Place x={92} y={86} size={0.74}>
      <Barista />
    </Place>
    <Bar x={4} y={218} width={232} height={14} color={inks.deep} />
    <Path
      d="M34 12h78a18 18 0 0 1 18 18v20a18 18 0 0 1-18 18H78L66 82V68H34A18 18 0 0 1 16 50V30A18 18 0 0 1 34 12Z"
      fill={inks.indigo}
    />
    <Bar x={34} y={28} width={76} color={inks.paper} />
    <Bar x={34} y={44} width={48} color={inks.lilac} />
    <Path
      d="M156 46h52a16 16 0 0 1 16 16v14a16 16 0 0 1-16 16H194L182 106V92H156a16 16 0 0 1-16-16V62a16 16 0 0 1 16-16Z"
      fill={inks.paper}
      stroke={inks.line}
      strokeWidth={1.5}
    />
    <Circle cx={164} cy={69} r={5} fill={inks.lilac} />
    <Circle cx={182} cy={69} r={5} fill={inks.indigo} />
    <Circle cx={200} cy={69} r={5} fill={inks.lilac} />
    <Place x={134} y={66}>
      <Circle r={14} fill={inks.coral} />
      <Path
        d="M0 7.500C-5 3.5-7.5 1-7.5-2a4 4 0 0 1 7.5-2a4 4 0 0 1 7.5 2C7.5 1 5 3.5 0 7.500Z"
        fill={inks.paper}
      />
    </Place>
  </>
));

/** The shop is open, and everyone knows what to do. */
export const GetMoreDone = picture([240, 240], () => (
  <>
    <Ground x={120} y={128} width={232} height={208} />
    <Rect x={42} y={62} width={156} height={158} fill={inks.line} />
    <Rect x={54} y={98} width={132} height={80} rx={6} fill={inks.sky} opacity={0.55} />
    <Path d="M70 98l-16 30v-24a6 6 0 0 1 6-6ZM110 98l-44 80H54v-18l34-62Z" fill={inks.paper} opacity={0.5} />
    <Awning />
    <Rect x={82} y={20} width={76} height={26} rx={8} fill={inks.deep} />
    <Bar x={96} y={30} width={48} color={inks.yellow} />
    <Place x={2} y={112} size={0.62}>
      <Chef />
    </Place>
    <Place x={114} y={112} size={0.62}>
      <Builder />
    </Place>
    <Bar x={10} y={218} width={220} height={14} color={inks.deep} />
    <Plant x={100} y={168} size={0.7} pot={inks.indigo} />
    <Done x={120} y={124} r={20} />
  </>
));

/**
 * Returns a bare array of six stripes, which is why each one needs a key. The coordinates are
 * those of the 240 by 240 shop scene, not relative to a Place.
 */
function Awning() {
  return [0, 1, 2, 3, 4, 5].map((stripe) => {
    // Upper left corner. Stripes are 28 apart but 28.3 wide, and the overlap of 0.3 keeps
    // hairlines from showing between them.
    const top = 36 + stripe * 28;
    // Lower left corner. The step is larger than at the top, so the awning flares: it runs from 36
    // to 204.3 above and from 26 to 214.1 below. Stripe 2, for example, goes from 92 to 120.3 at
    // the top and from 88.6 to 120.2 at the bottom.
    const bottom = 26 + stripe * 31.3;
    // The arc leads from the lower right corner back to the lower left one and hangs 13 below it,
    // down to y 87. Its radius of 15.8 is half of 31.6, so the two numbers must change together.
    return (
      <Path
        key={stripe}
        d={`M${top} 40h28.300L${bottom + 31.6} 74a15.8 13 0 0 1-31.6 0Z`}
        fill={stripe % 2 ? inks.blush : inks.coral}
      />
    );
  });
}
