import { G, Path, Rect } from 'react-native-svg';
import { inks, picture } from '#/ui/illustrations/picture';

// An N: two people, and what connects them.
const letter = (
  <G fill="none" strokeWidth={14} strokeLinecap="round">
    <Path d="M31 30L69 70" stroke={inks.yellow} />
    <Path d="M31 30V70M69 30V70" stroke={inks.paper} />
  </G>
);

export const Norvik = picture([100, 100], () => (
  <>
    <Rect width={100} height={100} rx={24} fill={inks.indigo} />
    {letter}
  </>
));

/** Fills its square; whoever draws it rounds the corners. */
export const NorkLogo = picture([100, 100], () => (
  <>
    <Rect width={100} height={100} fill={inks.indigo} />
    <Path d="M0 66C22 56 34 78 56 74S86 58 100 64V100H0Z" fill={inks.deep} opacity={0.55} />
    {letter}
  </>
));
