/*
 * Draws scenes of staff and their tools by setting ready-made figures and small parts among plain
 * shapes. picture() makes a component of each drawing and hands it the caller's `fill`, or the
 * outline ink if there is none. InviteTeam, ManRocketControl and TasksIllustration use that colour
 * for a few shapes; the other drawings ignore it and keep fixed inks. Figures have a scale of
 * their own and are shrunk with Place's `size`, so a new size also needs a new x and y. In the
 * video call, a frame 180 high at 0.664 measures about 119.5 and, from y 30.5, ends at 150, the
 * lower edge of the screen.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Avatar, Bar, Card, Cup, Done, Ground, Place, Plant } from '#/ui/illustrations/parts';
import { Barista, Chef, Guide, Nurse, Pilot } from '#/ui/illustrations/people';
import { inks, picture } from '#/ui/illustrations/picture';

/** A member's badge on its ribbon. */
export const EmployeeSignupAccount = picture([51, 71], () => (
  <>
    <Path d="M14 0L23 19h5L37 0" fill="none" stroke={inks.coral} strokeWidth={5} strokeLinejoin="round" />
    <Rect x={1} y={16} width={49} height={54} rx={9} fill={inks.indigo} />
    <Rect x={18} y={20} width={15} height={4} rx={2} fill={inks.deep} />
    <Circle cx={25.5} cy={39} r={13} fill={inks.paper} />
    <Avatar x={25.5} y={39} r={11.5} who="d" />
    <Bar x={11} y={56} width={29} height={4} color={inks.paper} />
    <Bar x={17} y={62.5} width={17} height={3.5} color={inks.lilac} />
  </>
));

/** The owner's shop. */
export const EmployerSignupAccount = picture([51, 46], () => (
  <>
    <Path d="M6 16h39v27a3 3 0 0 1-3 3H9a3 3 0 0 1-3-3Z" fill={inks.lilac} />
    <Rect x={10} y={24} width={17} height={13} rx={2} fill={inks.paper} />
    <Path d="M31 46V27a3 3 0 0 1 3-3h5a3 3 0 0 1 3 3v19Z" fill={inks.deep} />
    <Circle cx={34.5} cy={36} r={1.2} fill={inks.yellow} />
    {[0, 1, 2, 3, 4].map((i) => (
      <Path
        key={i}
        d={`M${7 + i * 7.4} 2h7.500L${10.9 + i * 9.8} 15a4.95 5 0 0 1-9.9 0Z`}
        fill={i % 2 ? inks.mist : inks.indigo}
      />
    ))}
  </>
));

/**
 * The three figures share one floor although their sizes differ. With the frame of 200 by 180 that
 * the welcome portraits use, size 0.4 from y 36 ends at 36 + 72 = 108, and size 0.5 from y 18 ends
 * at 18 + 90 = 108. Whoever changes a size must keep y + 180 * size at 108. The bar from y 106 to
 * 111 is painted after the figures and covers their cut lower edge. The larger figure comes last
 * of the three, so it stands in front. The bar and the three short strokes take the caller's
 * colour.
 */
export const InviteTeam = picture([165, 114], (fill) => (
  <>
    <Ground x={82} y={62} width={162} height={96} />
    <Place x={4} y={36} size={0.4}>
      <Nurse />
    </Place>
    <Place x={81} y={36} size={0.4}>
      <Barista />
    </Place>
    <Place x={32.5} y={18} size={0.5}>
      <Chef />
    </Place>
    <Bar x={4} y={106} width={157} height={5} color={fill} />
    <Place x={138} y={24}>
      <Circle r={14} fill={inks.indigo} />
      <Path d="M0-6.500V6.500M-6.5 0H6.5" stroke={inks.paper} strokeWidth={3.6} strokeLinecap="round" />
    </Place>
    <Path d="M21 37l-8-5M31 25l-6-8M44 17l-3-9" stroke={fill} strokeWidth={3} strokeLinecap="round" />
  </>
));

/**
 * Shows a cut-out of the figure: at size 0.4 and moved by -18 and -6, the square of 44 covers x 45
 * to 155 and y 15 to 125 of the figure's own units. A frame 200 wide becomes 80, from -18 to 62,
 * so its middle falls on 22, the middle of the square. The `slice` fit matters here, because a
 * viewBox alone doesn't clip: with `meet`, a box that isn't square would show the rest of the
 * figure beside the lilac ground.
 */
export const GuideProfilePicture = picture(
  [44, 44],
  () => (
    <>
      <Rect width={44} height={44} fill={inks.lilac} />
      <Place x={-18} y={-6} size={0.4}>
        <Guide />
      </Place>
    </>
  ),
  { fit: 'xMidYMid slice' },
);

/** The guide explains by video call. */
export const GetStartedStepsBookDemoCover = picture(
  [375, 200],
  () => (
    <>
      <Rect width={375} height={200} fill={inks.mist} />
      <Circle cx={60} cy={40} r={70} fill={inks.paper} opacity={0.35} />
      <Circle cx={340} cy={150} r={90} fill={inks.paper} opacity={0.35} />
      <Rect x={92} y={22} width={192} height={136} rx={12} fill={inks.deep} />
      <Rect x={100} y={30} width={176} height={120} rx={6} fill={inks.lilac} />
      <Place x={122} y={30.5} size={0.664}>
        <Guide />
      </Place>
      <Card x={232} y={36} width={38} height={38} r={8}>
        <Avatar x={19} y={19} r={15} who="d" />
      </Card>
      <Bar x={158} y={132} width={60} height={14} color={inks.paper} />
      <Circle cx={170} cy={139} r={4} fill={inks.mint} />
      <Circle cx={188} cy={139} r={4} fill={inks.indigo} />
      <Circle cx={206} cy={139} r={4} fill={inks.coral} />
      <Path d="M68 158h240l8 12a5 5 0 0 1-4 8H64a5 5 0 0 1-4-8Z" fill={inks.indigo} />
      <Path d="M164 158h48l-4 7h-40Z" fill={inks.deep} />
      <Rect y={178} width={375} height={22} fill={inks.cream} />
      <Plant x={18} y={106} size={1} />
      <Cup x={322} y={144} color={inks.coral} steam={inks.indigo} />
      <Place x={300} y={66}>
        <Rect width={56} height={52} rx={9} fill={inks.paper} />
        <Path d="M0 9A9 9 0 0 1 9 0H47a9 9 0 0 1 9 9V14H0Z" fill={inks.coral} />
        <Done x={28} y={33} r={12} />
      </Place>
      <Path
        d="M34 38h40a10 10 0 0 1 10 10v12a10 10 0 0 1-10 10H66L58 80V70H34A10 10 0 0 1 24 60V48A10 10 0 0 1 34 38Z"
        fill={inks.indigo}
      />
      <Bar x={36} y={48} width={36} height={5} color={inks.paper} />
      <Bar x={36} y={57} width={22} height={5} color={inks.lilac} />
    </>
  ),
  { fit: 'xMidYMid slice' },
);

/** A rocket and the man at its controls. */
export const ManRocketControl = picture([150, 150], (fill) => (
  <>
    <Ground x={75} y={80} width={146} height={136} />
    <G fill={fill}>
      <Circle cx={18} cy={40} r={2.5} />
      <Circle cx={132} cy={56} r={2.5} />
      <Circle cx={30} cy={84} r={2} />
      <Path d="M118 14l2.5 6.500L127 23l-6.5 2.500L118 32l-2.5-6.500L109 23l6.5-2.500ZM34 12l2 5l5 2l-5 2l-2 5l-2-5l-5-2l5-2Z" />
    </G>
    <Path d="M46 84C30 92 26 106 28 124l22-10ZM104 84c16 8 20 22 18 40l-22-10Z" fill={inks.coral} />
    <Path
      d="M75 4C99 20 108 46 108 72c0 18-4 34-10 46H52C46 106 42 90 42 72C42 46 51 20 75 4Z"
      fill={inks.paper}
    />
    <Path
      d="M75 4C99 20 108 46 108 72c0 18-4 34-10 46H52C46 106 42 90 42 72C42 46 51 20 75 4Z"
      fill="none"
      stroke={inks.line}
      strokeWidth={1.5}
    />
    <Path d="M75 4C86 11 94 21 99.5 32H50.500C56 21 64 11 75 4Z" fill={inks.indigo} />
    <Pilot x={75} y={64} />
    <Bar x={58} y={98} width={10} color={inks.mint} />
    <Bar x={71} y={98} width={8} color={inks.yellow} />
    <Bar x={82} y={98} width={10} color={inks.coral} />
    <Path d="M54 118h42l-4 9H58Z" fill={inks.deep} />
    <Path d="M62 127H88C90 134 82 138 75 147C68 138 60 134 62 127Z" fill={inks.yellow} />
    <Path d="M68 127H82C83 131 79 134 75 139C71 134 67 131 68 127Z" fill={inks.coral} />
  </>
));

/**
 * The first two tasks are ticked, and the third has an open ring and a stronger bar. A bar starts
 * at y - 2.5 and is 5 high, which centres it on its mark: row 42 gives 39.5 to 44.5. The widths
 * are looked up by row, so a fourth row needs a fourth width, or `?? 0` leaves its bar without
 * any. The pencil is drawn upright, point down, and then turned as a whole. Its layers go from
 * body to lead; the lead is 6 wide at y 52, just as wide as the cream tip is there. The clip has
 * an indigo line around it, as its fill comes from the caller.
 */
export const TasksIllustration = picture([120, 120], (fill) => (
  <>
    <Ground x={60} y={62} width={116} height={108} />
    <Rect x={24} y={16} width={66} height={92} rx={10} fill={inks.indigo} />
    <Rect x={31} y={24} width={52} height={77} rx={5} fill={inks.paper} />
    <Path
      d="M44 12h6a7 7 0 0 1 14 0h6a3 3 0 0 1 3 3v9a3 3 0 0 1-3 3H44a3 3 0 0 1-3-3V15a3 3 0 0 1 3-3Z"
      fill={fill}
      stroke={inks.indigo}
      strokeWidth={2.5}
    />
    {[42, 60, 78].map((y, i) => (
      <G key={y}>
        {i < 2 ? (
          <Done x={43} y={y} r={6} />
        ) : (
          <Circle cx={43} cy={y} r={5} fill="none" stroke={inks.lilac} strokeWidth={2} />
        )}
        <Bar
          x={54}
          y={y - 2.5}
          width={[22, 18, 20][i] ?? 0}
          height={5}
          color={i < 2 ? inks.line : inks.lilac}
        />
      </G>
    ))}
    <Place x={98} y={44} turn={24}>
      <Path d="M-7 0H7V44L0 58L-7 44Z" fill={inks.yellow} />
      <Path d="M0 0H7V44H0Z" fill="#F0AE26" />
      <Path d="M-7 44H7L0 58Z" fill={inks.cream} />
      <Path d="M-3 52H3L0 58Z" fill={inks.night} />
      <Path d="M-7 0V-5a4 4 0 0 1 4-4H3a4 4 0 0 1 4 4V0Z" fill={inks.coral} />
    </Place>
  </>
));
