// What the icon set lacks, on its grid of 256. A dot is written as a line of no length.
import { line, twoTone } from '#/ui/icons/drawing';

/**
 * Closed with Z, so another shape can be appended directly. The appended path must start with an
 * absolute M, since a relative move would be measured from the start of this outline.
 */
const bubble = 'M45.4 177A95.9 95.9 0 1 1 79 210.6L45.8 220a8 8 0 0 1-9.9-9.9Z';
const person = 'M48 100a60 60 0 1 0 120 0a60 60 0 1 0-120 0ZM24 200c20.5-24.5 49.5-40 84-40s63.5 15.5 84 40';
/**
 * The sheet spans 40 to 216 both ways, with its rings at x 80 and 176 and a rule at y 88. Signs
 * drawn on it belong between 88 and 216, whose middle is y 152.
 */
const calendar =
  'M48 40h160a8 8 0 0 1 8 8v160a8 8 0 0 1-8 8H48a8 8 0 0 1-8-8V48a8 8 0 0 1 8-8ZM80 24v32M176 24v32M40 88h176';
/** A clock that leaves its lower right corner to a mark. */
const openClock = 'M199.7 108.7A84 84 0 1 0 108.7 199.7M116 68v48h36';

/**
 * Centred on the person together with the mark at its right. The drawing runs from x 24 to 244, so
 * its middle is 134, and the box has the same middle, 10 + 248 / 2.
 */
const personWithMark = [10, -4, 248, 248] as const;
/**
 * The rings lift the calendar's top to y 24, so its middle is (24 + 216) / 2 = 120 and not 128.
 * Starting at y 4 with a height of 232 puts the box's middle there too.
 */
const calendarBox = [12, 4, 232, 232] as const;

// The marks of a shift's state stand in circles 10 and 6 wide, so their lines may grow far thicker.
const markBox = [20, 20, 216, 216] as const;
export const absentMark = line({ dots: 'M128 206v.1', lines: 'M128 48v88', box: markBox, boldest: 52 });
export const assignedMark = line({
  dots: 'M128 208v.1',
  lines: 'M84 88a44 44 0 1 1 60 41c-11 5-16 12-16 23',
  box: markBox,
  boldest: 46,
});
export const confirmedMark = line({ lines: 'M56 136l48 48L200 84', box: markBox, boldest: 52 });
/**
 * The dots lie 72 apart. Strokes 38 wide still leave a gap of about 34 between them, while much
 * wider ones would run together into a bar.
 */
export const draftMark = line({
  dots: 'M56 128h.1M128 128h.1M200 128h.1',
  box: markBox,
  boldest: 38,
  lightest: 34,
});
export const rejectedMark = line({ lines: 'M68 68l120 120M188 68L68 188', box: markBox, boldest: 52 });
export const checkmark = line({ lines: 'M44 138l54 54L212 78', box: [22, 29, 212, 212], boldest: 40 });

/**
 * The strokes' centre lines span x 24 to 128 and y 16 to 116, so the box leaves 14 on each side.
 * It is not quite square.
 */
export const arrowTurnDownRight = line({
  lines: 'M24 16v56a8 8 0 0 0 8 8h92M92 44l36 36-36 36',
  box: [10, 2, 132, 128],
});
export const squareAndArrowUp = line({
  lines:
    'M50 84H24a8 8 0 0 0-8 8v132a8 8 0 0 0 8 8h102a8 8 0 0 0 8-8V92a8 8 0 0 0-8-8h-26M75 156V16M40 50l35-34 35 34',
  box: [0, 0, 150, 250],
  lightest: 6,
  boldest: 6,
});

export const privateBubble = line({
  lines: `${bubble}M100 124h56v40h-56ZM110 124v-14a18 18 0 0 1 36 0v14`,
});
export const exclamationBubble = line({ dots: 'M128 172v.1', lines: `${bubble}M128 80v56` });
export const plusBubble = line({ lines: `${bubble}M128 92v72M92 128h72` });

export const calendarLeave = line({
  lines: `${calendar}M84 152a44 44 0 0 1 88 0ZM128 152v28a10 10 0 0 0 20 0`,
  box: calendarBox,
});
export const calendarOnBreak = line({
  lines: `${calendar}M92 124h60v28a24 24 0 0 1-24 24h-12a24 24 0 0 1-24-24ZM152 132h8a12 12 0 0 1 0 24h-9`,
  box: calendarBox,
});
export const calendarOnShift = line({
  lines: `${calendar}M90 152a38 38 0 1 0 76 0a38 38 0 1 0-76 0ZM128 132v20h14`,
  box: calendarBox,
});
export const calendarUnstarted = line({
  lines: `${calendar}M100 116h56M100 188h56M108 116c0 36 40 36 40 72M148 116c0 36-40 36-40 72`,
  box: calendarBox,
});
/**
 * Two filled bars, x 72 to 156 and x 100 to 184, shifted by 28 against each other but together
 * centred on 128.
 */
export const calendarShift = line({
  lines: calendar,
  solid:
    'M80 112h68a8 8 0 0 1 8 8v12a8 8 0 0 1-8 8H80a8 8 0 0 1-8-8v-12a8 8 0 0 1 8-8ZM108 160h68a8 8 0 0 1 8 8v12a8 8 0 0 1-8 8h-68a8 8 0 0 1-8-8v-12a8 8 0 0 1 8-8Z',
  box: calendarBox,
});
/**
 * Draws its own outline instead of reusing the shared calendar, because the lower right corner
 * stays open for the lens. The rings and the rule are copies, so a change to the shared path has
 * to be repeated here.
 */
export const calendarSearch = line({
  lines:
    'M112 216H48a8 8 0 0 1-8-8V48a8 8 0 0 1 8-8h160a8 8 0 0 1 8 8v60M80 24v32M176 24v32M40 88h176M140 168a34 34 0 1 0 68 0a34 34 0 1 0-68 0ZM198 192l30 30',
  box: calendarBox,
});
export const emptySchedule = line({
  lines: `${calendar}M80 134v-10a8 8 0 0 1 8-8h10M158 116h10a8 8 0 0 1 8 8v10M176 170v10a8 8 0 0 1-8 8h-10M98 188H88a8 8 0 0 1-8-8v-10M118 116h20M118 188h20M80 147v10M176 147v10`,
  box: calendarBox,
});
export const schedule = line({
  lines:
    'M40 36h88a8 8 0 0 1 8 8v28a8 8 0 0 1-8 8H40a8 8 0 0 1-8-8V44a8 8 0 0 1 8-8ZM112 106h104a8 8 0 0 1 8 8v28a8 8 0 0 1-8 8H112a8 8 0 0 1-8-8v-28a8 8 0 0 1 8-8ZM68 176h96a8 8 0 0 1 8 8v28a8 8 0 0 1-8 8H68a8 8 0 0 1-8-8v-28a8 8 0 0 1 8-8Z',
});

export const clockApprove = line({ lines: `${openClock}M148 192l26 26 54-56` });
export const clockExclamation = line({ dots: 'M196 222v.1', lines: `${openClock}M196 148v36` });

/**
 * The right half of the link stops at (223, 111) instead of closing its curve, which makes room
 * for the plus centred on (192, 180).
 */
export const linkPlus = line({
  lines: 'M104 160H72a40 40 0 0 1 0-80h32M152 80h32a40 40 0 0 1 39 31M92 120h72M192 144v72M156 180h72',
  box: [14, 42, 232, 206],
});

export const cannotWork = line({ lines: `${person}M200 96l44 44M244 96l-44 44`, box: [8, 24, 252, 192] });
export const personQuestion = line({
  dots: 'M222 142v.1',
  lines: `${person}M200 76a22 22 0 1 1 30 20.5c-5.5 2.5-8 6-8 13.500`,
  box: personWithMark,
});
export const threePeople = line({
  lines:
    'M92 112a36 36 0 1 0 72 0a36 36 0 1 0-72 0ZM62 208c11-28 36-44 66-44s55 16 66 44M26 84a26 26 0 1 0 52 0a26 26 0 1 0-52 0ZM10 168c6-22 22-35 42-35M178 84a26 26 0 1 0 52 0a26 26 0 1 0-52 0ZM246 168c-6-22-22-35-42-35',
  box: [0, 38, 256, 192],
});
/** Solid, since it is also drawn 8 high. */
export const people = line({
  solid:
    'M100 36a28 28 0 1 0 56 0a28 28 0 1 0-56 0ZM76 124c0-30 22-48 52-48s52 18 52 48a4 4 0 0 1-4 4H80a4 4 0 0 1-4-4ZM28 46a22 22 0 1 0 44 0a22 22 0 1 0-44 0ZM4 124c0-28 18-46 46-46c7 0 14 1 20 4c-8 11-12 25-12 42a4 4 0 0 1-4 4H8a4 4 0 0 1-4-4ZM184 46a22 22 0 1 0 44 0a22 22 0 1 0-44 0ZM252 124c0-28-18-46-46-46c-7 0-14 1-20 4c8 11 12 25 12 42a4 4 0 0 0 4 4h46a4 4 0 0 0 4-4Z',
  box: [0, 4, 256, 128],
});

export const squareQuestion = line({
  dots: 'M128 180v.1',
  lines:
    'M48 40h160a8 8 0 0 1 8 8v160a8 8 0 0 1-8 8H48a8 8 0 0 1-8-8V48a8 8 0 0 1 8-8ZM100 104a28 28 0 1 1 38 26c-7 3-10 8-10 16',
});
const circle = 'M32 128a96 96 0 1 0 192 0a96 96 0 1 0-192 0Z';
const star =
  'M128 80L142.1 112.6 177.5 115.9 150.8 139.4 158.6 174.1 128 156 97.4 174.1 105.2 139.4 78.5 115.9 113.9 112.600Z';
export const starCircle = line({ lines: circle + star });
/**
 * The disc runs anticlockwise and the star clockwise, so their windings cancel and the star is a
 * hole under either fill rule. Turning one of them round would fill the star under the nonzero
 * rule. The radius is 104 rather than the outline's 96, as a fill has no stroke to widen it.
 */
export const starCircleFill = line({ solid: `M24 128a104 104 0 1 0 208 0a104 104 0 1 0-208 0Z${star}` });

export const attachPicture = line({
  lines:
    'M136 40H48a8 8 0 0 0-8 8v160a8 8 0 0 0 8 8h160a8 8 0 0 0 8-8v-88M40 176l48-48 88 88M144 184l24-24 48 48M192 32v64M160 64h64',
});

export const camera = twoTone({
  body: 'M208 56h-28l-13-20a8 8 0 0 0-7-4H96a8 8 0 0 0-7 4L76 56H48a24 24 0 0 0-24 24v112a24 24 0 0 0 24 24h160a24 24 0 0 0 24-24V80a24 24 0 0 0-24-24Z',
  lines: 'M92 132a36 36 0 1 0 72 0a36 36 0 1 0-72 0Z',
  weight: 18,
  box: [12, 12, 232, 232],
});
export const crossCircle = twoTone({
  body: 'M24 128a104 104 0 1 0 208 0a104 104 0 1 0-208 0Z',
  lines: 'M94 94l68 68M162 94l-68 68',
  weight: 20,
  box: [20, 20, 216, 216],
});
