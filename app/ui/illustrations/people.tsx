/*
 * Builds the people that other pictures place and scale, as layers whose order alone decides what
 * covers what. Where a figure has them, back hair and clothes come first, then the shared head
 * with the front hair as its children, then whatever lies over both, such as a hat, an apron or a
 * headset. The face behind the porthole is drawn separately at a much smaller scale. Nothing here
 * holds state.
 */
import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { inks } from '#/ui/illustrations/picture';

// Everyone is drawn down to the chest, 200 wide and 180 high, and put into pictures at any size.

const skins = {
  fair: { skin: '#F9CDAE', shade: '#EBAF8B' },
  warm: { skin: '#E5A982', shade: '#CD8A62' },
  brown: { skin: '#B5764F', shade: '#95593A' },
  dark: { skin: '#8A5639', shade: '#6C4029' },
};

/**
 * Only the look of the face is chosen here. Position is fixed, with the face centred on x 100, so
 * hair and hats must be drawn in those same coordinates.
 */
type HeadProps = {
  /**
   * Picks a pair of tones: the main one for face, ears and neck, the darker one for the nose and
   * the shadow under the chin.
   */
  skin: keyof typeof skins;
  /**
   * Colours the eyebrows only. The hair itself arrives as children, so callers use the same value
   * for both.
   */
  hair: string;
  /**
   * Open is a filled shape in the paper colour, closed a single curved line. Callers that leave it
   * out get the closed one.
   */
  smile?: 'open' | 'closed';
  /**
   * Replaces the eyes with two curved lines; the mouth still follows the smile.
   */
  asleep?: boolean;
  children?: ReactNode;
};

/** A head with its neck; the children are its hair, and whatever else lies over the face. */
function Head({ skin: name, hair, smile = 'closed', asleep = false, children }: HeadProps) {
  // The prop is renamed to name on the way in, which frees skin to mean the colour looked up here.
  const { skin, shade } = skins[name];
  // The children come after the eyes but before the mouth. A beard or moustache passed as a child
  // therefore lies over the cheeks and still leaves the smile visible.
  return (
    <G>
      <Path d="M87 96h26v26c0 8-6 13-13 13s-13-5-13-13Z" fill={skin} />
      <Path d="M87 103c4 6 8 8 13 8s9-2 13-8v7c-4 7-8 9-13 9s-9-2-13-9Z" fill={shade} />
      <Ellipse cx={72} cy={79} rx={6} ry={8} fill={skin} />
      <Ellipse cx={128} cy={79} rx={6} ry={8} fill={skin} />
      <Path d="M73 64c0-17 12-27 27-27s27 10 27 27v15c0 19-12 31-27 31S73 98 73 79Z" fill={skin} />
      <Circle cx={82} cy={89} r={5.5} fill={inks.coral} opacity={0.28} />
      <Circle cx={118} cy={89} r={5.5} fill={inks.coral} opacity={0.28} />
      <G fill="none" stroke={hair} strokeWidth={2.4} strokeLinecap="round">
        <Path d="M82 68c3-2.5 7-2.5 10-.5M108 67.500c3-2 7-2 10 .5" />
      </G>
      {asleep ? (
        <Path
          d="M83 77c3 3 6 3 9 0M108 77c3 3 6 3 9 0"
          fill="none"
          stroke={inks.night}
          strokeWidth={2.4}
          strokeLinecap="round"
        />
      ) : (
        <G fill={inks.night}>
          <Ellipse cx={87.5} cy={77} rx={2.7} ry={3.2} />
          <Ellipse cx={112.5} cy={77} rx={2.7} ry={3.2} />
        </G>
      )}
      <Path
        d="M98 86c1.5 1.5 3.5 1.5 5 0"
        fill="none"
        stroke={shade}
        strokeWidth={2.4}
        strokeLinecap="round"
      />
      {children}
      {smile === 'open' ? (
        <Path d="M90 93.500c6 1.5 14 1.5 20 0c0 6.5-4 10.5-10 10.500s-10-4-10-10.500Z" fill={inks.paper} />
      ) : (
        <Path
          d="M91 95c5 5 13 5 18 0"
          fill="none"
          stroke={inks.night}
          strokeWidth={2.4}
          strokeLinecap="round"
        />
      )}
    </G>
  );
}

/**
 * Runs from x 26 to 174 at the bottom edge, y 180. The dip between x 87 and 113 is exactly as wide
 * as the neck, which the head paints over it afterwards.
 */
const shoulders = 'M26 180c0-31 12-47 36-53l25-8c5 8 21 8 26 0l25 8c24 6 36 22 36 53Z';

/**
 * Straps and apron follow the head, so they lie over shirt and neck. The hand and cup share one
 * shifted group, in which the fingers come last to wrap around the cup. They are strokes 9 wide at
 * steps of 10, which leaves a thin line between them.
 */
export function Barista() {
  const hair = '#2B211F';
  return (
    <G>
      <Path d={shoulders} fill="#FFDD93" />
      <Head skin="dark" hair={hair} smile="open">
        <Path
          d="M70 78c-6-30 8-46 30-46s36 16 30 46c-3-3-4-9-5-16c-4-2-7-6-8-10c-11 4-26 4-36 0c-1 5-3 8-6 10c-1 7-2 13-5 16Z"
          fill={hair}
        />
        <Path
          d="M72.5 78c2 6 5 10 9 11c6-4 31-4 37 0c4-1 7-5 9-11v3c0 19-12 31.5-27.5 31.500S72.5 100 72.5 81Z"
          fill={hair}
        />
      </Head>
      <Path d="M76 122l-4 22M124 122l4 22" stroke={inks.deep} strokeWidth={6} strokeLinecap="round" />
      <Path d="M64 141c24 6 48 6 72 0c3 12 5 25 6 39H58c1-14 3-27 6-39Z" fill={inks.indigo} />
      <Path d="M84 160h32v20H84Z" fill={inks.deep} />
      <G transform="translate(150 122)">
        <Path d="M2 10h32l-4 50H6Z" fill={inks.cream} />
        <Path d="M4 24h28l-1.8 20H5.800Z" fill={inks.coral} />
        <Rect x={-1} y={4} width={38} height={8} rx={3} fill={inks.night} />
        <Path d="M-6 62c-3-14-2-26 4-30c5-3 12-2 14 2l2 28Z" fill={skins.dark.skin} />
        <G stroke={skins.dark.skin} strokeWidth={9} strokeLinecap="round">
          <Path d="M6 35h20M6 45h19M7 55h17" />
        </G>
      </G>
    </G>
  );
}

/**
 * The bun and the back hair are painted before the clothes, while the fringe goes in as a child to
 * lie over the forehead. The bare skin in the neckline has to use the same tone as the head, or
 * neck and chest would differ. The collar follows the head and covers the neck's lower edge.
 */
export function Nurse() {
  const hair = '#7A3B2E';
  return (
    <G>
      <Circle cx={100} cy={25} r={14} fill={hair} />
      <Path d="M66 82c-4-32 10-52 34-52s38 20 34 52c-2 8-6 14-12 16H78c-6-2-10-8-12-16Z" fill={hair} />
      <Path d={shoulders} fill="#1E8FA0" />
      <Path d="M82 121l18 32l18-32c-8 6-28 6-36 0Z" fill={skins.fair.skin} />
      <Head skin="fair" hair={hair}>
        <Path
          d="M70 74c-2-26 10-42 30-42s32 16 30 42c-4-4-6-9-7-15c-11 0-21-5-27-12c-5 8-12 12-19 13c-1 6-3 11-7 14Z"
          fill={hair}
        />
      </Head>
      <Path
        d="M80 121l20 34l20-34"
        fill="none"
        stroke="#146C7A"
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <G fill="none" stroke={inks.night} strokeWidth={4} strokeLinecap="round">
        <Path d="M70 125c-6 20-4 32 6 40M130 125c6 14 6 22 4 30" />
      </G>
      <Circle cx={134} cy={161} r={8} fill={inks.paper} stroke={inks.night} strokeWidth={4} />
      <Circle cx={78} cy={168} r={4} fill={inks.night} />
    </G>
  );
}

/**
 * The helmet must come after the head, whose skull reaches up to y 37 and would otherwise show in
 * front of it. The hair starts flat at y 58, and the brim, from y 55 to 65, hides that edge. The
 * second child is the moustache, which ends up beneath the mouth.
 */
export function Builder() {
  const hair = '#5B3A29';
  return (
    <G>
      <Path d={shoulders} fill={inks.deep} />
      <Path d="M84 120l16 22l16-22l20 6l4 54H60l4-54Z" fill={inks.yellow} />
      <Path d="M84 120l16 22l16-22c-6 8-26 8-32 0Z" fill={inks.paper} />
      <Path d="M61.5 160h77l.6 9H60.900Z" fill={inks.paper} />
      <Path d="M100 142v38" stroke="#DFA21F" strokeWidth={3} />
      <Head skin="warm" hair={hair}>
        <Path d="M70 58h60v14c-2 6-4 8-5 8c-1-8-3-12-5-14H80c-2 2-4 6-5 14c-1 0-3-2-5-8Z" fill={hair} />
        <Path d="M87 92c4-5 10-5 13-2c3-3 9-3 13 2c-4 3-9 3-13 1c-4 2-9 2-13-1Z" fill={hair} />
      </Head>
      <Path d="M66 58c0-24 15-38 34-38s34 14 34 38Z" fill={inks.yellow} />
      <Path d="M91 21c6-3 12-3 18 0v37H91Z" fill="#FFDB85" />
      <Rect x={56} y={55} width={88} height={10} rx={5} fill="#F0AE26" />
    </G>
  );
}

/**
 * The long hair lies behind everything. The scarf and the hat follow the head: the scarf covers
 * the neck, and the hat band, from y 44 to 55, hides the fringe's straight top at y 46.
 */
export function Chef() {
  const hair = '#2B2233';
  return (
    <G>
      <Path d="M74 50C62 66 66 94 54 116c14 8 78 8 92 0c-12-22-8-50-20-66Z" fill={hair} />
      <Path d={shoulders} fill={inks.paper} />
      <Path d="M100 140v40" stroke={inks.line} strokeWidth={3} />
      <G fill={inks.night}>
        <Circle cx={88} cy={152} r={3} />
        <Circle cx={112} cy={152} r={3} />
        <Circle cx={88} cy={169} r={3} />
        <Circle cx={112} cy={169} r={3} />
      </G>
      <Head skin="brown" hair={hair} smile="open">
        <Path d="M70 76c-2-14 0-24 4-30h52c4 6 6 16 4 30c-4-4-7-10-8-18H78c-1 8-4 14-8 18Z" fill={hair} />
      </Head>
      <Path d="M80 120c10 9 30 9 40 0l6 8c-4 7-14 11-20 12l-6 8l-6-8c-6-1-16-5-20-12Z" fill={inks.coral} />
      <Path
        d="M72 54V38c-13-1-19-14-12-24c6-8 16-8 22-3c5-9 31-9 36 0c6-5 16-5 22 3c7 10 1 23-12 24v16Z"
        fill={inks.paper}
      />
      <Path d="M72 44h56v11c-18 3-38 3-56 0Z" fill={inks.mist} />
    </G>
  );
}

/**
 * The headset shows unless the caller passes false, as the conversation picture does. It is
 * painted last, so its band lies over the hair and its pads over the ears.
 */
export function Guide({ headset = true }: { headset?: boolean }) {
  const hair = '#4A2C2A';
  return (
    <G>
      <Path d="M66 70c-2 30-10 44-8 62c16 12 68 12 84 0c2-18-6-32-8-62Z" fill={hair} />
      <Path d={shoulders} fill={inks.indigo} />
      <Path d="M86 120c4 9 24 9 28 0l6 2c-4 16-36 16-40 0Z" fill={inks.lilac} />
      <Head skin="fair" hair={hair} smile="open">
        <Path
          d="M68 84c-6-34 8-54 32-54s38 20 32 54c-5-6-8-14-9-24c-14 2-28-4-34-13c-3 8-8 12-12 14c-1 10-4 17-9 23Z"
          fill={hair}
        />
      </Head>
      {headset && (
        <G>
          <G fill="none" stroke={inks.night} strokeWidth={4} strokeLinecap="round">
            <Path d="M68 74c0-28 14-44 32-44s32 16 32 44M129 88c-2 9-8 13-15 14" />
          </G>
          <Rect x={124} y={70} width={11} height={20} rx={5} fill={inks.night} />
          <Rect x={65} y={70} width={11} height={20} rx={5} fill={inks.night} />
        </G>
      )}
    </G>
  );
}

/** Lies with a thermometer, eyes closed: the head alone, leaning back. */
export function Sleeper() {
  // Hair, face and thermometer all tilt together, 14 degrees anticlockwise about (100, 100) near
  // the mouth. The thermometer begins at (104, 97) and follows the head, so it lies over the lips;
  // its coral line covers about half its length.
  const hair = '#5B3A29';
  return (
    <G transform="rotate(-14 100 100)">
      <Head skin="warm" hair={hair} asleep>
        <Path
          d="M70 76c-4-28 10-44 30-44s34 16 30 44c-3-3-5-8-6-14c-12 2-22-2-30-8c-4 5-12 8-18 9c-1 5-3 10-6 13Z"
          fill={hair}
        />
      </Head>
      <Path d="M104 97l26-16" stroke={inks.paper} strokeWidth={6} strokeLinecap="round" />
      <Path d="M104 97l14-8.5" stroke={inks.coral} strokeWidth={2.5} strokeLinecap="round" />
    </G>
  );
}

/** A face behind a porthole, 52 wide, centred on its place. */
export function Pilot({ x, y }: { x: number; y: number }) {
  // Drawn around its own centre, with a rim of radius 26 and a pane of radius 21. The lower edge
  // of the clothes is an arc of that same radius 21 from (16.5, 13) to (-16.5, 13), so it follows
  // the pane exactly. Resizing the pane means recomputing those points. There is no size prop, so
  // a caller scales it through a surrounding group.
  const { skin, shade } = skins.brown;
  return (
    <G transform={`translate(${x} ${y})`}>
      <Circle r={26} fill={inks.deep} />
      <Circle r={21} fill={inks.sky} />
      <Path d="M-16.5 13C-12 9-6 9-4 9h8c2 0 8 0 12.5 4A21 21 0 0 1-16.5 13Z" fill={inks.indigo} />
      <Path d="M-4 4H4V9a4 4 0 0 1-8 0Z" fill={shade} />
      <Path d="M-10-5C-10-12-5-15 0-15S10-12 10-5V-1C10 5 5 9 0 9S-10 5-10-1Z" fill={skin} />
      <Path
        d="M-11-3C-12-12-7-17 0-17S12-12 11-3C9-5 8-7 7.5-9C3-8-4-8-7.5-9C-8-7-9-5-11-3Z"
        fill="#2B211F"
      />
      <Circle cx={-4} cy={-1} r={1.3} fill={inks.night} />
      <Circle cx={4} cy={-1} r={1.3} fill={inks.night} />
      <Path d="M-3 4c2 2 4 2 6 0" fill="none" stroke={inks.night} strokeWidth={1.3} strokeLinecap="round" />
      <Path d="M-11.5-2V2M11.5-2V2" stroke={inks.yellow} strokeWidth={3.5} strokeLinecap="round" />
      <Path
        d="M-11.5 2C-11 6-8 8-5 8"
        fill="none"
        stroke={inks.yellow}
        strokeWidth={1.5}
        strokeLinecap="round"
      />
    </G>
  );
}
