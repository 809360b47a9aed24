/*
 * Draws pictures about shifts and working time from vector shapes, plus a hatched cell. picture()
 * turns a drawing into a component once, when the module loads; the drawing itself runs at each
 * render of that component. Nothing here reads the `fill` prop, so passing one changes no colour.
 * Later shapes cover earlier ones, which makes the order of the elements part of the drawing. The
 * pictures with a full-size ground use a `slice` fit, which fills the box and trims what runs
 * over, such as the phones that start at y 116 to 128 and are 80 high in a picture of 184.
 */
import { useId } from 'react';
import Svg, { Circle, Defs, Path, Pattern, Rect } from 'react-native-svg';
import { Avatar, Bar, Card, Cup, Done, Place, Plant } from '#/ui/illustrations/parts';
import { Sleeper } from '#/ui/illustrations/people';
import { type IllustrationProps, inks, picture } from '#/ui/illustrations/picture';

/** Hatches whatever cell it is given, in stripes that stay equally wide. */
export function UnavailabilityCell({ width, height }: IllustrationProps) {
  // The id must differ from cell to cell: on the web the Svgs of a page share one id space, and
  // `url(#...)` could find the pattern of another cell, which goes when that cell unmounts. The
  // tile repeats every 8 user units, and without a viewBox a larger cell gets more stripes, not
  // wider ones. The long stroke joins two corners of the tile; the short ones across the other two
  // corners, (0, 0) and (8, 8), add the edges of the stripes that spill over from neighbouring
  // tiles. Without them the stripes would be notched.
  const id = useId();
  return (
    <Svg width={width} height={height}>
      <Defs>
        <Pattern id={id} width={8} height={8} patternUnits="userSpaceOnUse">
          <Path d="M-2 2L2-2M0 8L8 0M6 10L10 6" stroke={inks.hatch} strokeWidth={1.5} />
        </Pattern>
      </Defs>
      <Rect width="100%" height="100%" fill={inks.hatchGround} />
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}

/**
 * A shift is [first day, number of days, colour], with days counted from 0 to 6. Day plus length
 * must stay within 7, as in [4, 3], which fills columns 4, 5 and 6. The first day is also the
 * React key of the block, so two shifts of one row can't start on the same day, and `who` must be
 * unique because it is the key of the row. `as const` keeps the entries as tuples; otherwise `day`
 * would be typed as string or number and the arithmetic on it would not compile.
 */
const week = [
  {
    who: 'a',
    shifts: [
      [0, 1, inks.indigo],
      [2, 2, inks.mint],
      [5, 1, inks.indigo],
    ],
  },
  {
    who: 'b',
    shifts: [
      [1, 2, inks.coral],
      [4, 1, inks.indigo],
    ],
  },
  {
    who: 'c',
    shifts: [
      [0, 1, inks.yellow],
      [3, 2, inks.lilac],
      [6, 1, inks.coral],
    ],
  },
  {
    who: 'd',
    shifts: [
      [1, 1, inks.mint],
      [4, 3, inks.yellow],
    ],
  },
] as const;

/**
 * Columns are 21.5 wide from x 30, and rows are 23.5 high from y 18, below the header. The shift
 * [2, 2] starts at 30 + 2 * 21.5 = 73 and is 2 * 21.5 - 3 = 40 wide, which leaves a gap of 3
 * before column 4 at 116. Four rows end at 18 + 4 * 23.5 = 112, the full height, so a fifth would
 * fall outside. The grid lines are fixed paths and have to change along with these steps. A square
 * box trims 35 units from either side, and the avatars with them.
 */
export const ScheduleIllustration = picture(
  [182, 112],
  () => (
    <>
      <Rect width={182} height={112} fill={inks.paper} />
      <Rect width={182} height={18} fill={inks.indigo} />
      <Path d="M0 41.500H182M0 65H182M0 88.500H182" stroke={inks.mist} />
      <Path
        d="M50 18V112M72 18V112M94 18V112M116 18V112M138 18V112M160 18V112"
        stroke={inks.mist}
        strokeWidth={0.7}
      />
      {[0, 1, 2, 3, 4, 5, 6].map((day) => (
        <Bar
          key={day}
          x={34 + day * 21.5}
          y={7}
          width={11}
          height={4}
          color={day === 3 ? inks.yellow : inks.lilac}
        />
      ))}
      {week.map(({ who, shifts }, row) => (
        <Place key={who} x={0} y={18 + row * 23.5}>
          <Avatar x={14} y={11.7} r={8} who={who} />
          {shifts.map(([day, days, color]) => (
            <Rect
              key={day}
              x={30 + day * 21.5}
              y={5}
              width={days * 21.5 - 3}
              height={13.5}
              rx={4}
              fill={color}
            />
          ))}
        </Place>
      ))}
    </>
  ),
  { fit: 'xMidYMid slice' },
);

/**
 * Shapes inside the Card count from its corner, while the tick stands outside it and counts from
 * the picture's, so it can stick out over the card's top edge. The indigo arc runs clockwise from
 * the top of the ring, (28, 11), through about 252 degrees, or 70%; being over 180, it needs the
 * large-arc flag. In the bar the order matters: the yellow piece starts at 92 and hides the end of
 * the mint one, which reaches 100. The last piece runs from 108 to 140 and is rounded on the right
 * only, leaving 20 units of the track bare.
 */
export const TimesheetHoursWorked = picture([178, 65.5], () => (
  <>
    <Card x={1} y={7} width={176} height={52} r={14}>
      <Circle cx={28} cy={26} r={15} fill="none" stroke={inks.mist} strokeWidth={5} />
      <Path
        d="M28 11A15 15 0 1 1 13.7 30.6"
        fill="none"
        stroke={inks.indigo}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Path
        d="M28 18v8l5.5 3.5"
        fill="none"
        stroke={inks.night}
        strokeWidth={2.6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Bar x={56} y={12} width={34} height={5} color={inks.line} />
      <Bar x={56} y={28} width={104} height={12} color={inks.mist} />
      <Bar x={56} y={28} width={44} height={12} color={inks.mint} />
      <Rect x={92} y={28} width={16} height={12} fill={inks.yellow} />
      <Path d="M108 28h26a6 6 0 0 1 0 12h-26Z" fill={inks.mint} />
    </Card>
    <Done x={158} y={16} r={12} color={inks.indigo} />
  </>
));

/** The finished schedule flies out to everyone's phone. The top is left free for the dialog's bar. */
export const PublishShiftsCover = picture(
  [390, 184],
  () => (
    <>
      <Rect width={390} height={184} fill={inks.cream} />
      <Path d="M0 150C70 128 130 158 200 146S330 126 390 148V184H0Z" fill={inks.mist} />
      <Card x={34} y={62} width={128} height={104} r={12}>
        <Path d="M0 12A12 12 0 0 1 12 0H116a12 12 0 0 1 12 12V22H0Z" fill={inks.indigo} />
        {[12, 36, 60, 84, 108].map((x) => (
          <Bar key={x} x={x} y={9} width={10} height={5} color={inks.lilac} />
        ))}
        <Avatar x={18} y={38} r={8} who="a" />
        <Avatar x={18} y={61} r={8} who="b" />
        <Avatar x={18} y={84} r={8} who="d" />
        <Bar x={34} y={32} width={36} height={12} color={inks.mint} />
        <Bar x={82} y={32} width={34} height={12} color={inks.indigo} />
        <Bar x={50} y={55} width={48} height={12} color={inks.coral} />
        <Bar x={34} y={78} width={28} height={12} color={inks.yellow} />
        <Bar x={74} y={78} width={42} height={12} color={inks.lilac} />
      </Card>
      <Path
        d="M172 138C196 150 214 128 206 116S182 124 200 134S244 130 256 104"
        fill="none"
        stroke={inks.lilac}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeDasharray="1 7"
      />
      <Place x={236} y={62}>
        <Path d="M0 22L58 0L34 46L25 30Z" fill={inks.indigo} />
        <Path d="M25 30L58 0L20 27L19 44Z" fill={inks.deep} />
        <Path d="M0 22L58 0L20 27Z" fill={inks.lilac} />
      </Place>
      {(['a', 'b', 'd'] as const).map((who, i) => (
        <Place key={who} x={226 + i * 46} y={[128, 116, 124][i] ?? 0}>
          <Rect width={36} height={80} rx={7} fill={inks.deep} />
          <Rect x={3} y={3} width={30} height={74} rx={4} fill={inks.paper} />
          <Avatar x={18} y={18} r={9} who={who} />
          <Bar x={8} y={33} width={20} height={5} color={inks.mint} />
          <Bar x={8} y={42} width={14} height={5} color={inks.mist} />
          <Done x={34} y={2} r={8} />
        </Place>
      ))}
    </>
  ),
  { fit: 'xMidYMid slice' },
);

/** Ill in bed instead of at work. The screen hides the uppermost strip. */
export const CannotWorkCover = picture(
  [375, 157],
  () => (
    <>
      <Rect width={375} height={157} fill={inks.cream} />
      <Rect x={252} y={34} width={64} height={60} rx={6} fill={inks.sky} />
      <Circle cx={298} cy={50} r={8} fill={inks.yellow} />
      <Path d="M252 80c14-12 26-8 34-2s20 2 30-6v16a6 6 0 0 1-6 6H258a6 6 0 0 1-6-6Z" fill={inks.mint} />
      <Path d="M284 34v60M252 64h64" stroke={inks.paper} strokeWidth={4} />
      <Rect x={252} y={34} width={64} height={60} rx={6} fill="none" stroke={inks.paper} strokeWidth={5} />
      <Path d="M58 70a14 14 0 0 1 28 0v87H58Z" fill={inks.deep} />
      <Place x={82} y={84} turn={-24}>
        <Rect width={66} height={46} rx={16} fill={inks.paper} />
      </Place>
      <Place x={66} y={42} size={0.62}>
        <Sleeper />
      </Place>
      <Path d="M86 126c20-14 74-14 96-8c24 6 40 0 58 4c14 3 18 10 18 20H86Z" fill={inks.indigo} />
      <Path d="M86 126c20-14 74-14 96-8c8 2 16 3 24 3c-30 10-86 6-120 17Z" fill={inks.lilac} />
      <Rect x={72} y={138} width={190} height={19} fill={inks.deep} />
      <Place x={176} y={52}>
        <Path
          d="M0 8h12L0 22h12M20-6h9l-9 11h9"
          fill="none"
          stroke={inks.indigo}
          strokeWidth={3.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Place>
      <Rect x={286} y={118} width={62} height={6} rx={3} fill={inks.deep} />
      <Path d="M296 124v33M338 124v33" stroke={inks.deep} strokeWidth={5} />
      <Cup x={294} y={92} size={0.78} color={inks.coral} steam={inks.lilac} />
      <Rect x={324} y={92} width={16} height={26} rx={4} fill={inks.yellow} />
      <Rect x={326} y={87} width={12} height={7} rx={2} fill={inks.paper} />
      <Plant x={8} y={92} size={0.9} />
    </>
  ),
  { fit: 'xMidYMid slice' },
);
