/*
 * Composes four pictures about messages from shared parts, people and inks. Each hands its canvas
 * size and a drawing function to picture, and all but the read receipts use the colour that
 * function receives. Depth is only the order of the elements, so the ground comes first. In the
 * conversation, figures 180 high at scale 0.85 from y 73 end at y 226; the table, drawn after them
 * from y 224 to 232, hides that cut edge, and the cup stands on its top.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Avatar, Bar, Cup, Ground, Place } from '#/ui/illustrations/parts';
import { Barista, Guide } from '#/ui/illustrations/people';
import { inks, picture } from '#/ui/illustrations/picture';

/**
 * The portraits overlap: their discs are 31 wide but only 22 apart, at x 66, 88, 110 and 132. Each
 * disc is grouped with its own portrait, so the next disc paints over the edge of the previous
 * face and leaves a ring 2 wide between them. Drawing all discs first would lose that separation.
 */
export const ReadReceipts = picture([200, 100], () => (
  <>
    <Ground x={100} y={52} width={196} height={92} />
    <Path
      d="M52 8h92a16 16 0 0 1 16 16v20a16 16 0 0 1-16 16H52a16 16 0 0 1-16-16V24A16 16 0 0 1 52 8Z"
      fill={inks.indigo}
    />
    <Path d="M146 52l22 14l-30-6Z" fill={inks.indigo} />
    <Bar x={52} y={22} width={82} color={inks.paper} />
    <Bar x={52} y={36} width={50} color={inks.lilac} />
    <Path
      d="M116 40l5 5l10-11M127 43l2 2l10-11"
      fill="none"
      stroke={inks.yellow}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    {(['a', 'b', 'c', 'd'] as const).map((who, i) => (
      <G key={who}>
        <Circle cx={66 + i * 22} cy={78} r={15.5} fill={inks.paper} />
        <Avatar x={66 + i * 22} y={78} r={13.5} who={who} />
      </G>
    ))}
  </>
));

/** Two people, a table, the first words. */
export const StartConversation = picture([1007, 754], (fill) => (
  <G transform="scale(3)">
    <Ground x={168} y={136} width={328} height={216} />
    <Path d="M168 0v26" stroke={fill} strokeWidth={2.5} />
    <Path d="M146 44a22 22 0 0 1 44 0Z" fill={inks.yellow} />
    <Path d="M160 46h16a8 8 0 0 1-16 0Z" fill={inks.cream} />

    <Place x={10} y={73} size={0.85}>
      <Guide headset={false} />
    </Place>
    <Place x={152} y={73} size={0.85}>
      <Barista />
    </Place>
    <Path
      d="M44 22h66a14 14 0 0 1 14 14v18a14 14 0 0 1-14 14H104L94 80V68H44a14 14 0 0 1-14-14V36a14 14 0 0 1 14-14Z"
      fill={inks.indigo}
    />
    <Bar x={44} y={35} width={62} color={inks.paper} />
    <Bar x={44} y={48} width={40} color={inks.lilac} />
    <Path
      d="M228 36h48a13 13 0 0 1 13 13v12a13 13 0 0 1-13 13H256L246 87V74H228a13 13 0 0 1-13-13V49a13 13 0 0 1 13-13Z"
      fill={inks.mint}
    />
    <Circle cx={238} cy={55} r={4} fill={inks.paper} />
    <Circle cx={252} cy={55} r={4} fill={inks.paper} />
    <Circle cx={266} cy={55} r={4} fill={inks.paper} />
    <Bar x={14} y={224} width={308} height={8} color={fill} />
    <Cup x={16} y={190} size={1} color={inks.coral} steam={fill} />
  </G>
));

/**
 * The screen is inset by 6 on every side of the phone, 96 by 194 within 108 by 206. The message
 * cards are 22 high with a gap of 6, and each avatar sits at its card's middle, 150 + 11 = 161 for
 * the first. The megaphone comes after the phone so that it covers it, and turns about its own
 * origin at (48, 62). The sound lines stay outside that group, so moving or turning the megaphone
 * does not carry them along.
 */
export const AnnouncementOnMobile = picture([240, 240], (fill) => (
  <>
    <Ground x={120} y={124} width={228} height={212} />
    <Rect x={68} y={18} width={108} height={206} rx={22} fill={fill} />
    <Rect x={74} y={24} width={96} height={194} rx={17} fill={inks.mist} />
    <Bar x={107} y={32} width={30} height={5} color={fill} />
    <Rect x={84} y={150} width={76} height={22} rx={8} fill={inks.paper} />
    <Avatar x={96} y={161} r={7} who="a" />
    <Bar x={108} y={158} width={42} color={inks.line} />
    <Rect x={84} y={178} width={76} height={22} rx={8} fill={inks.paper} />
    <Avatar x={96} y={189} r={7} who="b" />
    <Bar x={108} y={186} width={30} color={inks.line} />
    <Place x={48} y={62} turn={-12}>
      <Path d="M46 52l10 32a6 6 0 0 1-6 8h-9a7 7 0 0 1-7-5L24 52Z" fill={inks.deep} />
      <Path d="M10 18h40v40H10A10 10 0 0 1 0 48V28A10 10 0 0 1 10 18Z" fill={inks.coral} />
      <Path d="M50 18L106-8V84L50 58Z" fill={inks.indigo} />
      <Path d="M50 18L106-8V14L50 32Z" fill={inks.lilac} opacity={0.55} />
      <Rect x={101} y={-14} width={12} height={104} rx={6} fill={inks.deep} />
    </Place>
    <Path d="M186 56l20-14M192 86h26M186 114l20 14" stroke={fill} strokeWidth={4} strokeLinecap="round" />
  </>
));

/** The bell has a nap. */
export const NoNotification = picture([110, 110], (fill) => (
  <>
    <Ground x={55} y={58} width={106} height={96} />
    <Path d="M45 88a10 10 0 0 0 20 0Z" fill={fill} />
    <Path d="M50 22a5 5 0 0 1 10 0v6H50Z" fill={fill} />
    <Path
      d="M55 24c18 0 28 13 28 30c0 13 3 20 8 25a5 5 0 0 1-4 9H23a5 5 0 0 1-4-9c5-5 8-12 8-25c0-17 10-30 28-30Z"
      fill={inks.indigo}
    />
    <Path d="M19 79h72a5 5 0 0 1-4 9H23a5 5 0 0 1-4-9Z" fill={inks.deep} />
    <Path
      d="M40 56c2.5 3 6.5 3 9 0M61 56c2.5 3 6.5 3 9 0M51 66c2 2 6 2 8 0"
      fill="none"
      stroke={inks.paper}
      strokeWidth={2.8}
      strokeLinecap="round"
    />
    <Circle cx={38} cy={64} r={3.5} fill={inks.coral} opacity={0.8} />
    <Circle cx={72} cy={64} r={3.5} fill={inks.coral} opacity={0.8} />
    <Path
      d="M80 22h9l-9 11h9M95 6h7l-7 9h7"
      fill="none"
      stroke={fill}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>
));
