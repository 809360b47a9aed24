import { Circle, Path, Rect } from 'react-native-svg';
import { Bar, Cup, Done, Place, Plant } from '#/ui/illustrations/parts';
import { Barista, Nurse } from '#/ui/illustrations/people';
import { inks, picture } from '#/ui/illustrations/picture';

/** Two colleagues and a phone look over the sample notification, which covers the middle. */
export const EnableNotificationsPicture = picture([375, 270], () => (
  <>
    <Rect width={375} height={270} fill={inks.mist} />
    <Circle cx={40} cy={30} r={80} fill={inks.paper} opacity={0.4} />
    <Circle cx={345} cy={235} r={95} fill={inks.paper} opacity={0.4} />
    <Place x={19} y={8} size={0.62}>
      <Barista />
    </Place>
    <Place x={232} y={8} size={0.62}>
      <Nurse />
    </Place>
    <Rect x={112} y={20} width={151} height={290} rx={24} fill={inks.night} />
    <Rect x={119} y={27} width={137} height={276} rx={18} fill={inks.lilac} />
    <Bar x={172} y={34} width={31} height={6} color={inks.night} />
    <Path d="M187.500 52a13 13 0 0 1 13 13v8l4 7h-34l4-7v-8a13 13 0 0 1 13-13Z" fill={inks.yellow} />
    <Path d="M182 83a5.500 5.500 0 0 0 11 0Z" fill={inks.coral} />
    <Done x={204} y={57} r={9} color={inks.coral} />
    <Plant x={40} y={206} size={0.9} />
    <Cup x={300} y={233} color={inks.indigo} steam={inks.lilac} />
  </>
));
