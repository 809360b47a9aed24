/** [a, b, c, d, e, f], as a canvas takes it. */
export type Matrix = [number, number, number, number, number, number];
export type Point = [number, number];

export const identity: Matrix = [1, 0, 0, 1, 0, 0];

/**
 * The right matrix acts on a point first, then the left one. A move by 10 times a scale of 2 takes
 * x = 3 to 16, not 26.
 */
export const multiply = ([a, b, c, d, e, f]: Matrix, [g, h, i, j, k, l]: Matrix): Matrix => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];

export const apply = ([a, b, c, d, e, f]: Matrix, [x, y]: Point): Point => [
  a * x + c * y + e,
  b * x + d * y + f,
];

/** Undefined for what has been flattened to nothing. */
export function invert([a, b, c, d, e, f]: Matrix): Matrix | undefined {
  const size = a * d - b * c;
  // The determinant is the factor by which areas grow. Near zero, as after `scaleX: 0`, the
  // divisions below would give infinite or meaningless numbers.
  if (Math.abs(size) < 1e-9) return undefined;
  return [d / size, -b / size, -c / size, a / size, (c * f - d * e) / size, (b * e - a * f) / size];
}

/**
 * Only a value ending in "deg" is converted, so "180deg" gives π. Others count as radians, and
 * what can't be read as a number is 0.
 */
const toRadians = (angle: unknown) => {
  const value = Number.parseFloat(String(angle)) || 0;
  return String(angle).endsWith('deg') ? (value * Math.PI) / 180 : value;
};

function stepOf(name: string, value: unknown, width: number, height: number): Matrix {
  // Percentages refer to the view's own size: "50%" of a width of 200 is 100. Unreadable lengths
  // become 0.
  const length = (whole: number, given = value) =>
    String(given).endsWith('%') ? (Number.parseFloat(String(given)) / 100) * whole : Number(given) || 0;
  const factor = Number(value);
  switch (name) {
    case 'translate': {
      const [x, y] = value as unknown[];
      return [1, 0, 0, 1, length(width, x), length(height, y)];
    }
    case 'translateX':
      return [1, 0, 0, 1, length(width), 0];
    case 'translateY':
      return [1, 0, 0, 1, 0, length(height)];
    case 'scale':
      return [factor, 0, 0, factor, 0, 0];
    case 'scaleX':
      return [factor, 0, 0, 1, 0, 0];
    case 'scaleY':
      return [1, 0, 0, factor, 0, 0];
    case 'rotate':
    case 'rotateZ': {
      const angle = toRadians(value);
      return [Math.cos(angle), Math.sin(angle), -Math.sin(angle), Math.cos(angle), 0, 0];
    }
    // Seen from the front, a turned view is a narrower one.
    case 'rotateX':
      return [1, 0, 0, Math.cos(toRadians(value)), 0, 0];
    case 'rotateY':
      return [Math.cos(toRadians(value)), 0, 0, 1, 0, 0];
    case 'perspective':
      return identity;
    case 'matrix': {
      const m = value as number[];
      // Sixteen numbers are a 3D matrix stored by columns. Only its x and y parts are kept, with
      // the move at 12 and 13.
      return m.length === 16 ? [m[0]!, m[1]!, m[4]!, m[5]!, m[12]!, m[13]!] : (m as Matrix);
    }
    default:
      throw new Error(`The stand-in for the phone knows no transform "${name}".`);
  }
}

/** What a view's `transform` does around its middle, or around its `transformOrigin`. */
export function matrixOf(
  transform: unknown,
  origin: unknown,
  box: { x: number; y: number; width: number; height: number },
): Matrix | undefined {
  // With no matrix to apply, `layOut` uses the parent's as it is.
  if (!Array.isArray(transform) || transform.length === 0) return undefined;
  const [across = '50%', down = '50%'] = Array.isArray(origin) ? origin : [];
  const place = (value: unknown, whole: number) =>
    String(value).endsWith('%') ? (Number.parseFloat(String(value)) / 100) * whole : Number(value);
  const x = box.x + place(across, box.width);
  const y = box.y + place(down, box.height);
  // Moves the origin to the pivot, and the last line moves it back. With `scale: 2`, a box from 0
  // to 100 has its pivot at 50 and comes to span -50 to 150.
  let matrix: Matrix = [1, 0, 0, 1, x, y];
  for (const step of transform) {
    const [name, value] = Object.entries(step)[0]!;
    // Multiplying on the right makes the last listed step act first on a point. A step whose value
    // is null or undefined is skipped.
    if (value != null) matrix = multiply(matrix, stepOf(name, value, box.width, box.height));
  }
  return multiply(matrix, [1, 0, 0, 1, -x, -y]);
}
