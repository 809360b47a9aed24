/*
 * Draws two festive pictures on fixed canvases, in inks alone: neither drawing function takes the
 * colour that picture can pass.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Place } from '#/ui/illustrations/parts';
import { inks, picture } from '#/ui/illustrations/picture';

/**
 * The cone is drawn upright with its tip at the origin, then turned by 45 degrees. The middle of
 * its mouth, (0, -56), lands near (54, 68), and the streamers start just beyond it. The loose
 * squares name their own middle as the pivot; without it they would swing around the canvas
 * corner.
 */
export const Confetti = picture([120, 120], () => (
  <>
    <Place x={14} y={108} turn={45}>
      <Path d="M0 0L-20-56H20Z" fill={inks.indigo} />
      <Path d="M-5.7-16L4-11.500L5.7-16L-1-4ZM-13-36L15-42L12.5-35L-9.5-27Z" fill={inks.yellow} />
      <Path d="M-20-56a20 6 0 0 0 40 0a20 6 0 0 0-40 0Z" fill={inks.deep} />
    </Place>
    <G fill="none" strokeWidth={4} strokeLinecap="round">
      <Path d="M62 54C60 38 74 36 70 20" stroke={inks.coral} />
      <Path d="M70 66C84 60 88 72 104 62" stroke={inks.mint} />
    </G>
    <Circle cx={50} cy={26} r={5} fill={inks.yellow} />
    <Circle cx={104} cy={88} r={5} fill={inks.pink} />
    <Circle cx={92} cy={16} r={4} fill={inks.sky} />
    <Rect x={84} y={36} width={10} height={10} rx={2} transform="rotate(24 89 41)" fill={inks.indigo} />
    <Rect x={30} y={36} width={9} height={9} rx={2} transform="rotate(-20 34 40)" fill={inks.mint} />
    <Rect x={84} y={96} width={9} height={9} rx={2} transform="rotate(40 88 100)" fill={inks.coral} />
    <Path d="M106 38l8 5l-9 4Z" fill={inks.yellow} />
  </>
));

/**
 * Both bands have the same outline, the front one 12 higher, so the lilac shows as an edge beneath
 * it. Change the two paths together.
 */
export const PaperWave = picture([240, 120], () => (
  <>
    <Path
      d="M8 44C48 12 88 12 124 40S200 72 232 44V92C200 120 160 116 124 88S48 60 8 92Z"
      fill={inks.lilac}
    />
    <Path d="M8 32C48 0 88 0 124 28S200 60 232 32V80C200 108 160 104 124 76S48 48 8 80Z" fill={inks.indigo} />
    <G fill="none" stroke={inks.paper} strokeWidth={5} strokeLinecap="round">
      <Path d="M28 38C56 20 84 22 110 40" />
      <Path d="M28 54C48 42 66 42 84 50" opacity={0.6} />
      <Path d="M146 70C168 80 190 82 212 66" opacity={0.6} />
    </G>
  </>
));
